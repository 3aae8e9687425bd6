using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of the rival league.</summary>
public sealed partial class RivalPopup : Component, IBackKey
{
    public static RivalPopup? Instance => Living<RivalPopup>.One;
    public SceneObject popupRoot = null!;
    public void ClosePopup() { }
    public bool CheckBackKey() => false;
}
