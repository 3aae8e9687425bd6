/*
 * Turns a contest's numbers into the words, icons and times that its cards and ranking rows show.
 * The type decides the icon, the task and the unit of a record, while the kind decides the cup and
 * the stages. A kind beyond the known cups yields empty text.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What all screens say about a contest: its cup, who may enter, what to catch, and how a record is written.</summary>
static class ContestTexts
{
    public static string Icon(int type) => ContestRules.IsForWeight(type) ? "contest_ico_contb" : "contest_ico_contm";
    public static string Cup(int kind) => kind < ContestRules.LastStages.Length ? Texts.GetLocalString(kind + 2) : "";

    public static string Task(int type) => type switch
    {
        ContestRules.MostOfAFish => Texts.GetLang_Tournament(5),
        ContestRules.MostHere => Texts.GetLocalString(15),
        ContestRules.BiggestOfAFish => Texts.GetLang_Tournament(6),
        ContestRules.BiggestHere => Texts.GetLocalString(16),
        _ => "",
    };

    /// <summary>The stages of the road whose anglers it is for.</summary>
    public static string Stages(int kind)
    {
        var ends = ContestRules.LastStages;
        if (kind >= ends.Length)
            return "";
        // Only the last stages are stored, so a cup starts one after the end of the cup before:
        // with ends at stages 5 and 9, kind 1 runs from 6 to 9.
        var (first, last) = (kind == 0 ? 0 : RoadRules.StageOf(ends[kind - 1]) + 1, RoadRules.StageOf(ends[kind]));
        return kind == 0 ? Texts.GetLocalString(6).Replace("#", $"{last}")
            : kind == ends.Length - 1 ? Texts.GetLocalString(8).Replace("#", $"{first}")
            : Texts.GetLocalString(7).Replace("#1", $"{first}").Replace("#2", $"{last}");
    }

    public static string Record(int type, float score) => ContestRules.IsForWeight(type)
        ? $"{VeskUI_Control.GetWeightText(score)} {Hub.m_SourceTextData.GetLbs()}"
        : GlobalData.Amount((int)score);

    public static string Times(TournamentData contest) => $"{Time(contest.tStTime)} ~ {Time(contest.tEndTime)}";

    /// <summary>
    /// Times are packed as HHMMSS: 93000 gives 9 and 930 % 100 = 30, hence 09:30, without the
    /// seconds.
    /// </summary>
    static string Time(int time) => $"{time / 10000:D2}:{time / 100 % 100:D2}";
}
