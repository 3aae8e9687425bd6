/*
 * Turns the pages of the maps and sends the player fishing. SetSelectMapPage settles the index
 * first, because SetEndSpotQuest compares against m_iCurrnetMapIndex, and then refreshes the sign,
 * the album and the backdrop. The rival and time attack backdrops go straight to SetMapBg and
 * leave the page index as it was. The trips write currStage and the hub's mode flags before they
 * call OnClickGoFishing.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The maps: one page each, and the trips that start there.
public sealed partial class SelectMapPanel
{
    const float PlaceLoudness = 0.45f, MapChangeTime = 0.3f;

    /// <summary>
    /// The index of the last backdrop set; 0 until there has been one.
    /// </summary>
    int shownBg;

    /// <summary>Holds all backgrounds of the lobby.</summary>
    public SceneObject goMapBG { get; set; } = null!;
    public SceneObject[] mapBG { get; set; } = [];
    public SceneObject mapBgRival { get; set; } = null!;
    public SceneObject mapBgTimeAttack { get; set; } = null!;
    public Sprite boat { get; set; } = null!;
    public SelectMapItem mapItem { get; set; } = null!;
    public SceneObject? MapChange_Particle { get; set; }

    /// <summary>Waves, birds and wind of the shown map.</summary>
    public AudioSource placeSound { get; set; } = null!;

    public int m_iCurrnetMapIndex { get; private set; }

    public void SetSelectMapPage(int index, bool isEffect)
    {
        var selection = Hub.selectMapControl;
        // maxStage is one past the last page. With 117, index 117 wraps to the first map, and the
        // selection is corrected along with it.
        if (index >= selection.maxStage)
            index = selection.currStage = RoadRules.FirstMap;
        m_iCurrnetMapIndex = index;
        mapItem.SetMapInfo(index, isEffect);
        SetEndSpotQuest(index - RoadRules.FirstMap, false);
        Hub.spotAlbumQuestt_Mgr.CheckEndQuest();
        SetMapBg(index);
        if (!isEffect)
            return;
        MapChange_Particle?.SetActive(false);
        MapChange_Particle?.SetActive(true);
    }

    /// <param name="mapIndex">From 0.</param>
    public void SetEndSpotQuest(int mapIndex, bool isEnd)
    {
        // Numbers for a map other than the shown one are dropped: mapIndex 3 passes only while the
        // page is FirstMap + 3.
        if (mapIndex + RoadRules.FirstMap != m_iCurrnetMapIndex)
            return;
        var species = SpeciesOf(m_iCurrnetMapIndex).Count;
        mapItem.SetSpotInfo(isEnd, Hub.spotAlbumQuestt_Mgr.GetCatchFishCount(mapIndex), species);
    }

    /// <summary>The fish of a map without the bosses at the end of its list.</summary>
    public static List<int> SpeciesOf(int map)
    {
        var fish = GlobalData.Instance().GetMapFishList(map) ?? [];
        // Cuts after the last id outside the boss range: two ordinary fish followed by two bosses
        // give index 1, so the first two stay. With no ordinary fish the index is -1 and the
        // result is empty. A boss standing before an ordinary fish would be counted.
        return fish[..(fish.FindLastIndex(id => id is < FishRules.FirstBoss or > FishRules.LastBoss) + 1)];
    }

    public void OnClickNextPage(SceneObject go) => Hub.ChangeSelectMapPage(true);
    public void OnClickPrePage(SceneObject go) => Hub.ChangeSelectMapPage(false);
    public void SetRivalBg() => SetMapBg(RoadRules.RivalMap);
    public void SetTimeAttackBg() => SetMapBg(RoadRules.TimeAttackMap);

    public void GoDay(int index) => GoFishing(index);
    public void GoNight(int index) => GoFishing(index);

    /// <summary>From a stage of the road onto its map.</summary>
    public void GoQuestMap(int questID, int mapIndex)
    {
        Hub.mainQuest_Mamanger.StartQuest(questID);
        Hub.selectMapControl.currStage = mapIndex;
        Hub.m_bIsTournament = false;
        Hub.m_bIsBattleQuest = Hub.m_bBlockCheck = true;
        Hub.OnClickGoFishing();
        Hub.HideRoadMenu();
        LeaveRoad();
    }

    /// <summary>The fish of the selected map.</summary>
    public void OnclickMapInfo(SceneObject go) => AskForMapFish(Hub.selectMapControl.currStage);

    public static void AskForMapFish(int map) => Server.ReqSpotAlbumCatchFish(map);

    void SetMapBg(int index)
    {
        // Nothing dissolves on the first backdrop or when the same one is set again.
        if (shownBg != index && shownBg != 0)
            goMapBG.GetInParents<Panel>()!.Dissolve(MapChangeTime);
        (shownBg, Postcards.Wanted) = (index, index);
        boat.Color = Places.LightOn(index);
        // Picture i belongs to map FirstMap + i, so an index outside that range turns all of these
        // off.
        for (var i = 0; i < mapBG.Length; i++)
            mapBG[i].SetActive(index == RoadRules.FirstMap + i);
        mapBgRival.SetActive(index == RoadRules.RivalMap);
        mapBgTimeAttack.SetActive(index == RoadRules.TimeAttackMap);
        placeSound.Clip = AudioClips.Get(PlaceSounds.LoopOf(index));
        placeSound.Play();
        // The page after this one is prepared only while the maps are open and a further picture
        // exists: with 16 pictures, FirstMap + 14 still prepares one, FirstMap + 15 does not.
        if (showKind == MapSelectKind.SELECTMAP && index - RoadRules.FirstMap + 1 < mapBG.Length)
        {
            PaintAhead.Add(mapBG[index - RoadRules.FirstMap + 1]);
            PaintBlurred(index + 1);
        }
        // This has to come last: both calls rename the same sprite, and the name that remains must
        // be that of the shown map.
        PaintBlurred(index);
    }

    void PaintBlurred(int index)
    {
        blurSetter.mBlurOptimized.Name = $"blurred/backdrop/{index}";
        PaintAhead.Add(blurSetter.mBlurOptimized.Object);
    }

    static void GoFishing(int index)
    {
        Hub.selectMapControl.currStage = index;
        Hub.m_bIsTournament = Hub.m_bIsBattleQuest = false;
        Hub.OnClickGoFishing();
    }
}
