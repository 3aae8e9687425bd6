/*
 * The lobby panel as its callers reach it, with the calls for pages, backdrops and the road.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lobby: maps to page through, the road, the mode buttons.</summary>
public sealed partial class SelectMapPanel : Component, IBackKey
{
    /// <summary>
    /// Looked up anew on each read, and null when there is no living panel, so callers have to
    /// check.
    /// </summary>
    public static SelectMapPanel? Instance => Living<SelectMapPanel>.One;
    public SceneObject? MapChange_Particle;
    public void SetSelectMapPage(int mapId, bool effect) { }
    public void StartBgCameraZoomIn() { }
    public void ChageLangTimeAttack() { }
    public void SetRivalBg() { }
    public void SetTimeAttackBg() { }
    public void SetRoadCurrentStage() { }
    public void CloseRoadUI() { }
    public void GoQuestMap(int questID, int mapID) { }
    public bool CheckBackKey() => false;
}
