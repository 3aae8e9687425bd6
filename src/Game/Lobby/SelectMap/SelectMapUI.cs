using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Hands the lobby panel to the hub when the lobby opens, and takes everything down when the player leaves.</summary>
public sealed class SelectMapUI : Component
{
    static readonly string[] TitleLeftovers = ["TitleTag", "MapCamera", "CheckFBID"];

    public SelectMapPanel selectmapPanel { get; set; } = null!;

    public void StartUI()
    {
        selectmapPanel.SetParent();
        Hub.ShowSelectMap();
        foreach (var tag in TitleLeftovers)
            Objects.Destroy(Scenes.FindByTag(tag));
    }

    public void EndUI()
    {
        Objects.Destroy(selectmapPanel.Alive()?.Object);
        Objects.Destroy(Scenes.FindByTag("TagMapSelect"));
        Scenes.Unload("SceneMapSelect_New");
    }

    /// <summary>Back to the title.</summary>
    public void SelectMapUI_BackBTN()
    {
        EndUI();
        GameMain.Instance?.ChangeScene(GameMain.SceneNum.Title);
    }
}
