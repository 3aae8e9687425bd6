using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>On the water of a contest, before a cast: the player's place, and the time that is left.</summary>
public sealed class ContestInfo : Component
{
    Label labRanking = null!, labRemainTime = null!;

    static TournamentDataMgr Contests => Hub.mTournamentDataMgr;

    public static ContestInfo Build(SceneObject view, (float X, float Y) at)
    {
        var box = view.Sprite("ContestInfo", "glass", at, 370, 50).Object;
        var info = box.Add<ContestInfo>();
        box.Icon("Icon", "icon/contest", (-158, 1), 42);
        info.labRanking = box.Label("labRanking", "", (-130, 1), TextStyles.Bright with { Size = 22 }, 160, align: TextAlign.Left);
        info.labRemainTime = box.IconText("labRemainTime", "", (102, 1), TextStyles.OnDark with { Size = 20 }, "icon/clock", 32, 150).Label;
        box.SetActive(false);
        return info;
    }

    /// <summary>It was hidden during the fight.</summary>
    public override void OnEnabled() => Update();

    /// <summary>Once it has ended, the clock of the contests runs for the next one.</summary>
    public override void Update()
    {
        var place = Contests.CurrentTournament?.myRanking ?? 0;
        labRanking.Text = place > 0 ? PersonCard.RankText(place) : Texts.GetNotRanked();
        labRemainTime.Text = Contests.IsCurrentOver ? GlobalData.getReminTimeHHMMSS(0) : Contests.GetRemainTimeString();
    }
}
