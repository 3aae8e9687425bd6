using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Waters that the road has not reached yet.
public sealed partial class VeskUI_Popup_Control
{
    /// <summary>Offers to open a water for good.</summary>
    public void ShowMapOpen(int map)
    {
        var quests = Hub.mainQuest_Mamanger;
        var opens = RoadRules.StageOf(quests.openMapQuestNumber[map - RoadRules.FirstMap]);
        SetGoFishing(StoreIndex.Maps + map, RoadRules.BucksToOpen(map), Number(RoadRules.StageOf(quests.lastQuestID) + 1), Number(opens));
    }

    /// <param name="puchaseID">In the store: one of the waters, or a single trip to the chosen one.</param>
    /// <param name="mRank">The stage that the player is at, and the one that opens the water.</param>
    public void SetGoFishing(int puchaseID, int costValue, string mRank, string mUnlockRank) => Offer(
        Hub.m_SourceTextData.Get_GoFishing(costValue, mRank, mUnlockRank), "icon/road", costValue, () => ClickMapOpen(puchaseID));

    public void ClickMapOpen(int kind)
    {
        if (kind == StoreIndex.OneTrip)
            Hub.ChangeSelectMapToBattleMap();
        else
            Server.BuyMap(kind);
    }
}
