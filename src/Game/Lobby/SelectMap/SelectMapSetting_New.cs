/*
 * Writes a map's name, number and album progress into its labels, pips and gauge; ShowMap and
 * ShowAlbum set different parts and remember nothing, so either can be called without the other.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The name of the shown map, its place among the others, and how well its fish are known.</summary>
public sealed class SelectMapSetting_New : Component
{
    public Label labMapName { get; set; } = null!;
    public Label labMapNumber { get; set; } = null!;
    public Sprite[] pips { get; set; } = [];
    public Label labCatchFishPercent { get; set; } = null!;
    public Label labCatchFishCount { get; set; } = null!;
    public Sprite sprCatchFishGauge { get; set; } = null!;
    public TweenScale MapChange_TP { get; set; } = null!;
    public SceneObject Dot_SpotAlbum { get; set; } = null!;

    public void ShowMap(int map, int maxStage, bool isEffect)
    {
        labMapName.Text = Hub.m_SourceTextData.Get_MapNameOrg(map);
        // Both numbers count from the first map: with FirstMap at 101, map 103 and a maxStage of
        // 117 read 3 and 16.
        labMapNumber.Text = Texts.GetLobby(2).Replace("#", $"{map - RoadRules.FirstMap + 1}").Replace("@", $"{maxStage - RoadRules.FirstMap}");
        for (var i = 0; i < pips.Length; i++)
            pips[i].Name = i == map - RoadRules.FirstMap ? "pip/on" : "pip";
        if (isEffect)
            MapChange_TP.Restart();
    }

    public void ShowAlbum(bool isEnd, int caught, int species)
    {
        Dot_SpotAlbum.SetActive(isEnd);
        // Whole-number division rounds down, so 7 of 9 gives 77 and 100 appears only when none is
        // missing. No species gives 0 instead of a division by zero, and a count above the species
        // stops at 100.
        var percent = species == 0 ? 0 : Math.Min(caught * 100 / species, 100);
        labCatchFishCount.Text = $"{caught} / {species}";
        labCatchFishPercent.Text = $"{percent}%";
        sprCatchFishGauge.FillAmount = percent * 0.01f;
    }
}
