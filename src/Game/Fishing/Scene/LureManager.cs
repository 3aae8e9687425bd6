using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lure: its model and the record in use. Sits on the holder.</summary>
public sealed partial class LureManager : Component
{
    public static LureManager? Instance => Living<LureManager>.One;

    public SceneObject? lureObject;
    public lureControl lureCon = null!;
    public LureData? lureData => Player.Instance.GetEquippedLureData();

    public void SetLureType() { }
    public void ChangeLure() { }
    public void LureShot() => lureCon.Cast();
    public void EnableLureBody() { }
    public void EnableObject() { }
    public void DisableObject() { }

    /// <summary>Hangs the lure on the rod's tip, or frees it.</summary>
    public void ConnectRodEdge(bool bConnect) { }
}
