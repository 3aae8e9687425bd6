using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// Lifts the catch out of the water, close to the player's eyes, where it hangs on the line. Its end opens the result.
/// </summary>
public sealed class LiftAniManager : Component
{
    const string Clip = "F_Lift_Ani_CamAndSpawnPoint";
    const float Length = 2.7f;

    /// <summary>Heavier species come up in the big set, kilograms.</summary>
    const float BigFrom = 5;

    /// <summary>The catch breaks through the surface and swings up to the player, whose eyes follow it.</summary>
    static readonly AnimationClip Rise = new(Clip, Length, static (rig, time) =>
    {
        var lift = rig.Get<LiftAniManager>()!;
        var low = MathF.Exp(-2.6f * time) * MathF.Cos(3.6f * time);
        lift.hook.LocalPosition = Vector3.Lerp(Hanging, lift.surface.LocalPosition, low);
        lift.hook.LocalAngles = new(26 * MathF.Exp(-1.5f * time) * MathF.Sin(time * 4.1f), 0, 12 * MathF.Exp(-0.8f * time) * MathF.Sin(time * 3.3f + 0.4f));
        lift.camera.LookAt(lift.hook.Position - new Vector3(0, 0.62f * Noise.Step(0, 0.5f, time), 0));
    });

    /// <summary>Where the catch's mouth hangs in the end.</summary>
    static readonly Vector3 Hanging = new(0, 2.02f, -0.5f);

    public static LiftAniManager? Instance => Living<LiftAniManager>.One;

    /// <summary>The moving end of the line, the camera before it, and the water where the catch comes up.</summary>
    public SceneObject hook = null!, camera = null!, surface = null!;

    /// <summary>The line and the water around a heavy catch and around a light one.</summary>
    public SceneObject[] Go_Big = [], Go_Small = [];

    /// <summary>Around a catch that one tells of at home.</summary>
    public SceneObject sparkle = null!;

    ClipPlayer RootAni = null!;
    AudioSource soundRoot = null!;
    SceneObject? fish_dummy;
    bool liftFishIsbig, bAni;

    public override void Created()
    {
        RootAni = Object.Get<ClipPlayer>()!.With(Rise);
        RootAni.PlaysWhenShown = false;
        soundRoot = Object.Get<AudioSource>()!;
        Hide();
    }

    /// <summary>Prepares the hooked fish while it still fights. It waits out of sight.</summary>
    public void MakeLiftFish()
    {
        RemoveLiftFish();
        var fish = FishManager.Instance!.fishData!;
        liftFishIsbig = fish.baseSize > BigFrom;
        fish_dummy = LiftedCatch.Fish(fish.id, liftFishIsbig ? 1.10f : 0.92f, hook);
        fish_dummy.SetActive(false);
        StartRoutine(Models.Prepare(LiftedCatch.ModelOf(fish.id)));
    }

    public void RemoveLiftFish()
    {
        Objects.DestroyNow(fish_dummy.Alive());
        fish_dummy = null;
    }

    public void ShowFishLiftNew()
    {
        var id = GameData.Instance.fishdata.id;
        if (id >= FishRules.FirstItem)
            MakeLiftItem(id);
        else if (fish_dummy is null)
            MakeLiftFish();
        fish_dummy!.SetActive(true);
        // it comes up where it fought
        surface.Position = LureManager.Instance!.Object.Position;
        Show(liftFishIsbig);
        sparkle.SetActive(GlobalData.IsPride(id));
        PlayAni(id);
    }

    void MakeLiftItem(int id)
    {
        RemoveLiftFish();
        liftFishIsbig = false;
        fish_dummy = LiftedCatch.Item(FishManager.ItemModels[Math.Min(id - FishRules.FirstItem, FishManager.ItemModels.Length - 1)], hook);
    }

    /// <summary>The result begins in what covers the end.</summary>
    void PlayAni(int id)
    {
        RootAni.Play(Clip);
        bAni = true;
        var hub = VeskUI_Control.instance;
        if (!hub.IsNormalBattle)
            return;
        if (id >= FishRules.FirstItem)
            hub.ScreenFade.StartFadeOut(2.2f, 0.3f);
        else
            hub.BattleResult_grp?.Tween_Result_fish?.WhiteOut();
    }

    public override void Update()
    {
        if (!bAni || RootAni.IsPlayingClip(Clip))
            return;
        bAni = false;
        AllOff();
    }

    void Show(bool isBig)
    {
        foreach (var part in (ReadOnlySpan<SceneObject>)[.. isBig ? Go_Big : Go_Small, camera])
            part.SetActive(true);
        SetFishingView(false);
        soundRoot.Clip = AudioClips.Get(isBig ? "LiftBig" : "LiftSmall");
        soundRoot.Volume = SettingData.Instance.soundVolume;
        soundRoot.Play();
    }

    void AllOff()
    {
        Hide();
        SetFishingView(true);
        RemoveLiftFish();
        soundRoot.Stop();
        var hub = VeskUI_Control.instance;
        if (hub.ScreenFade.Object.ActiveSelf)
            hub.ScreenFade.StartFadeIn(0.1f, 0.3f);
        StateManager.Instance!.ChangeState(hub.IsNormalBattle ? eState.Result : eState.RivalBattleResult);
    }

    void Hide()
    {
        foreach (var part in (ReadOnlySpan<SceneObject>)[.. Go_Big, .. Go_Small, sparkle, camera])
            part.SetActive(false);
    }

    /// <summary>Two views of the water would cost twice.</summary>
    static void SetFishingView(bool on)
    {
        if (CameraManager.Instance?.camCon is { } view)
            view.eye.Enabled = on;
    }
}
