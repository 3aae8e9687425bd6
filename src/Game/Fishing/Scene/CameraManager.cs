using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The fishing view: takes over the map's camera and moves it with cast, lure and fight.</summary>
public sealed class CameraManager : Component
{
    const float TrackingSpeed = 1.5f;

    /// <summary>The view follows the flying lure a little way and comes back.</summary>
    static readonly AnimationClip Tracking = new("Tracking", 3, static (rig, time) =>
    {
        var share = time / 3;
        var lean = MathF.Sin(MathF.PI * MathF.Pow(share, 0.7f));
        var swing = MathF.Sin(MathF.PI * Math.Clamp(share / 0.2f, 0, 1));
        rig.LocalPosition = CalmPlace + new Vector3(0, 0.10f * lean, 0.10f * swing - 0.35f * lean);
        rig.LocalAngles = new(CalmPitch + 4.5f * lean * (1 - share) + 1.5f * swing, 0, 0);
    });

    /// <summary>The camera faces away from the rig's own front, so this much pitch raises it.</summary>
    const float CalmPitch = 12;
    static readonly Vector3 CalmPlace = new(0, 1.5f, 1.5f);

    public FollowCamera followCamera = null!;

    /// <summary>The view behind the result. It stays off, as the result covers the screen.</summary>
    public SceneObject battleResultCamera = null!;

    ClipPlayer clips = null!;

    public static CameraManager? Instance => Living<CameraManager>.One;

    /// <summary>The map's camera, once the map is taken over.</summary>
    public CameraControl? camCon { get; private set; }

    public override void Created()
    {
        clips = Object.Get<ClipPlayer>()!.With(Tracking);
        clips.PlaysWhenShown = followCamera.Enabled = false;
        Rest();
    }

    public override void Update()
    {
        if (camCon is null && MapManager.Instance is { begin: true } && Scenes.FindByTag("MapCamera") is { } camera)
            Begin(camera);
    }

    void Begin(SceneObject camera)
    {
        camera.SetParent(Object, keepWorldPlace: true);
        camera.SiblingIndex = 0;
        camera.LocalPosition = camera.LocalPosition with { X = 0.05f };
        camCon = camera.Get<CameraControl>()!;
        camCon.KeepView();
    }

    public void TrackingStart()
    {
        Rest();
        clips.Speed = TrackingSpeed;
        clips.Play();
    }

    public void CameraReset()
    {
        clips.Stop();
        camCon?.ResetCamera();
        Rest();
    }

    public void LookAtLure()
    {
        followCamera.SetAddPos(1);
        followCamera.Enabled = true;
    }

    public void ResetLookAtLure()
    {
        followCamera.SetAddPos(1);
        followCamera.Enabled = false;
        camCon?.ResetCamera();
        Rest();
    }

    public void FollowCameraFeverValue(float value) => followCamera.SetAddPos(value);
    public void Pause() => SetPause(true);
    public void Resume() => SetPause(false);

    void SetPause(bool on)
    {
        if (camCon is not null)
            camCon.Pause = on;
    }

    void Rest() => (Object.LocalPosition, Object.LocalAngles) = (CalmPlace, new(CalmPitch, 0, 0));
}
