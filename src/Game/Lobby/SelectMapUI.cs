using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The way from the lobby back to the title.</summary>
public sealed partial class SelectMapUI : Component
{
    public void SelectMapUI_BackBTN() => GameMain.Instance?.ChangeScene(GameMain.SceneNum.Title);
}
