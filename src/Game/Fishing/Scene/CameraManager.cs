using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The fishing view: takes over the map's camera and moves it with cast, lure and fight.</summary>
public sealed partial class CameraManager : Component
{
    public static CameraManager? Instance => Living<CameraManager>.One;

    /// <summary>Shown instead of the fishing view behind the result.</summary>
    public SceneObject battleResultCamera = null!;

    public void TrackingStart() { }
    public void CameraReset() { }
    public void LookAtLure() { }
    public void ResetLookAtLure() { }
    public void FollowCameraFeverValue(float value) { }
    public void Pause() { }
    public void Resume() { }
}
