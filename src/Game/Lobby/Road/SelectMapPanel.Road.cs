using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The road of stages, seen through the lobby's panel.
public sealed partial class SelectMapPanel
{
    public const int MAX_STAGE = RoadRules.Stages;
    const int FirstQuest = MainQuestMgr.FirstQuestID;
    const float SpringStrength = 10;
    const float DepartureTime = 0.7f, Nearness = 1.5f;

    public RoadGrp roadGrp { get; set; } = null!;
    public RoadPoint[] mRoadPoint { get; set; } = [];

    /// <summary>The height of each stage above the foot of the road.</summary>
    public float[] mPointPosition { get; set; } = [];

    /// <summary>The stage that the player has to play next, from 0; the last one for who has all stars.</summary>
    static int CurrentStage => (Hub.mainQuest_Mamanger.GetNextOnRoad()?.questID ?? FirstQuest + MAX_STAGE - 1) - FirstQuest;

    public void SetRoadCurrentStage() => ScrollToItem(CurrentStage);
    public void ScrollToItem(int index) => roadGrp.scrollView.GlideTo(mPointPosition[index], SpringStrength);

    public void CloseRoadUI()
    {
        if (showKind == MapSelectKind.ROAD)
            ChangeView(MapSelectKind.LOBBY);
    }

    public void UpdateRoadPoint()
    {
        ShowNext();
        foreach (var point in mRoadPoint)
            if (point.IsOn)
                point.SetStatus();
    }

    public void AddFriendsQuest(string so_userid, int soType, string profileURL, int questID)
    {
        if (questID - FirstQuest is >= 0 and < MAX_STAGE and var stage)
            mRoadPoint[stage].AddFriends(so_userid, soType, profileURL);
    }

    public void SetFriendQuest()
    {
        foreach (var point in mRoadPoint)
            if (point.IsOn)
                point.SetFriendsProfile();
    }

    void OpenRoad()
    {
        Hub.mainQuest_Mamanger.CheckStarQuest();
        roadGrp.root.SetActive(true);
        // they come when the cover has closed
        roadGrp.goStageGrp.SetActive(false);
        roadGrp.mapBg.SetActive(false);
        ShowNext();
        roadGrp.scrollView.JumpTo(mPointPosition[CurrentStage]);
        PaintLandAround(CurrentStage);
    }

    /// <summary>The player sets sail: the road comes nearer until the cover has closed, and the stages fade on the way.</summary>
    void LeaveRoad()
    {
        roadGrp.goStageGrp.Get<Panel>()!.Leaves = new(DepartureTime, Nearness);
        roadGrp.goStageGrp.SetActive(false);
        Tweens.Scale(roadGrp.root, new(Nearness, Nearness), new(DepartureTime, Ease: Eases.QuadIn));
    }

    void ShowNext() => roadGrp.next.Show(mRoadPoint[CurrentStage], mPointPosition[CurrentStage]);

    /// <summary>While the cover still closes, so that neither the road's first sight nor its first pull stumbles.</summary>
    void PaintLandAround(int stage)
    {
        // the first piece lies before the first stage
        var here = stage / RoadArt.StagesInPiece + 1;
        foreach (var piece in (int[])[here, here + 1, here - 1])
            if (piece < roadGrp.mapBg.Children.Count)
                PaintAhead.Add(roadGrp.mapBg.Child(piece));
    }

    void ClearFriendsQuest()
    {
        foreach (var point in mRoadPoint)
            point.ClearFriendList();
    }
}
