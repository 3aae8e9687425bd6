/*
 * Lays out one card of a finished contest and answers its two buttons. Build draws the contest and
 * the player's record, which RequestMyRanking has written into the contest before the window
 * opens. A press makes the contest the current one and then asks the server for its ranking or its
 * prizes.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A contest that is over, and how the player did in it.</summary>
public sealed class TournamentResultItem : Component
{
    /// <summary>
    /// The card of a kind sits at First - kind * Pitch, so kind 1 is at 146; Pitch leaves 8 between
    /// cards of this Height.
    /// </summary>
    const float Width = 592, Height = 152, Pitch = 160, First = 306;

    int index;

    public static void Build(SceneObject rows, TournamentData contest)
    {
        var row = rows.Group($"Tournament_Result_Item_new_{contest.tKind}", (0, First - contest.tKind * Pitch));
        var item = row.Add<TournamentResultItem>();
        // Equals the position in Finished, because Load numbers that list from 0 after sorting it.
        item.index = contest.tKind;
        // A place above 0 means that the player was ranked here, so this card stands out and
        // OwnRecord has something to write.
        row.Sprite("Card", contest.myRanking > 0 ? "card/selected" : "card", default, Width, Height);
        row.Icon("sprIcon", ContestTexts.Icon(contest.tType), (-246, 34), 60);
        row.Label("labContestKind", ContestTexts.Cup(contest.tKind), (-204, 48), TextStyles.Head with { Size = 22 }, 190, align: TextAlign.Left);
        row.Label("labContestCondition", ContestTexts.Stages(contest.tKind), (282, 50), TextStyles.Caption with { Size = 16 }, 200, align: TextAlign.Right);
        var target = ContestRules.IsForOneFish(contest.tType) ? Texts.getFishName(contest.tFish) : Texts.GetLocalString(17);
        row.Label("labTitle", Hub.m_SourceTextData.Pair(ContestTexts.Task(contest.tType), target), (-204, 20), TextStyles.Body, 480, align: TextAlign.Left);
        row.Label("labPlaceValue", $"{Hub.m_SourceTextData.Get_MapNameOrg(contest.tMap)} · {ContestTexts.Times(contest)}", (-204, -6),
            TextStyles.Caption with { Size = 16 }, 480, align: TextAlign.Left);
        row.Label("labMyRecord", OwnRecord(contest), (-272, -44), TextStyles.Good with { Size = 18 }, 270, align: TextAlign.Left);
        item.Button(row, "10_BTN_ranking", 74, Texts.GetRanking(), ButtonSkins.Sea);
        item.Button(row, "10_BTN_reward", 216, Texts.GetPrizes(), ButtonSkins.Yellow);
    }

    static string OwnRecord(TournamentData contest) => contest.myRanking > 0
        ? Hub.m_SourceTextData.Pair(Texts.GetYou(), $"{PersonCard.RankText(contest.myRanking)} · {ContestTexts.Record(contest.tType, contest.myScore)}")
        : Texts.GetNotRanked();

    void Button(SceneObject row, string name, float x, string text, ButtonSkin skin) =>
        row.Button(name, text, (x, -44), skin, 132, 46).Pressed = OnclickButton;

    public void OnclickButton(SceneObject button)
    {
        var contests = Hub.mTournamentDataMgr;
        // Has to come before the request, since the ranking window takes the type of the current
        // contest to write its scores.
        contests.SetCurrentTournamentResult(index);
        var map = contests.CurrentTournament!.tMap;
        // The name tells the two buttons apart; 1 in the ranking request stands for a finished
        // contest, 0 for a running one.
        if (button.Name == "10_BTN_ranking")
            Server.ReqTournamentRaking(map, 1);
        else
            Server.ReqTournamentPrize(map);
    }
}
