using System.Globalization;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What all screens say about a contest: its cup, who may enter, what to catch, and how a record is written.</summary>
static class ContestTexts
{
    const int MostOfAFish = 1, MostHere = 2, BiggestOfAFish = 3, BiggestHere = 4;
    const int BeforeFirstQuest = 1000, Endless = 9999;

    static readonly int[] ContestCondition_start = [1000, 1074, 1181, 1259], ContestCondition_end = [1073, 1180, 1258, Endless];

    public static bool IsForOneFish(int type) => type is MostOfAFish or BiggestOfAFish;
    public static bool IsForWeight(int type) => type is BiggestOfAFish or BiggestHere;
    public static string Icon(int type) => IsForWeight(type) ? "contest_ico_contb" : "contest_ico_contm";
    public static string Cup(int kind) => kind < ContestCondition_start.Length ? Texts.GetLocalString(kind + 2) : "";

    public static string Task(int type) => type switch
    {
        MostOfAFish => Texts.GetLang_Tournament(5),
        MostHere => Texts.GetLocalString(15),
        BiggestOfAFish => Texts.GetLang_Tournament(6),
        BiggestHere => Texts.GetLocalString(16),
        _ => "",
    };

    /// <summary>The stages of the road whose anglers it is for.</summary>
    public static string Stages(int kind)
    {
        if (kind >= ContestCondition_start.Length)
            return "";
        var (first, last) = (ContestCondition_start[kind] - BeforeFirstQuest, ContestCondition_end[kind] - BeforeFirstQuest);
        return first == 0 ? Texts.GetLocalString(6).Replace("#", $"{last}")
            : ContestCondition_end[kind] == Endless ? Texts.GetLocalString(8).Replace("#", $"{first}")
            : Texts.GetLocalString(7).Replace("#1", $"{first}").Replace("#2", $"{last}");
    }

    public static string Record(int type, float score) => IsForWeight(type)
        ? $"{VeskUI_Control.GetWeightText(score)} {Hub.m_SourceTextData.GetLbs()}"
        : GlobalData.Amount((int)score);

    public static string Times(TournamentData contest) => $"{Time(contest.tStTime)} ~ {Time(contest.tEndTime)}";

    static string Time(int time) => $"{time / 10000:D2}:{time / 100 % 100:D2}";
}
