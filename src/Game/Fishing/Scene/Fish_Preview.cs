using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// The hooked fish in the air: it leaps when it bites and when it rages. In between <see cref="FightingFish"/> shows it. This
/// also sets how near the camera is, by the line's tension and in power mode.
/// </summary>
public sealed class Fish_Preview : Component
{
    const string ZoomIn = "C_ZoomIn_Ani_new", ZoomOut = "C_ZoomOut_Ani_new";
    const int NoGrade = 99;

    public static Fish_Preview? Instance => Living<Fish_Preview>.One;

    public FishLineRender _fishLineRender = null!;
    public SceneObject Lure = null!;

    SceneObject? trf_BatttleFish;
    FishBody? body;
    ClipPlayer? jump;
    bool m_bIsZoomInAniDone, m_bIsZoomOutAniDone;
    bool m_bFishJumpPlaying;
    float m_fPowerZoomValue;
    (int Id, string Name) gaugeModel;

    /// <summary>The view draws back from the water after a map has loaded.</summary>
    public bool m_bIsPlayingLoadingZoom { get; private set; }

    static CameraControl? View => CameraManager.Instance?.camCon;
    static bool IsFarView => GlobalData.Instance().BattleCameraView != 2;
    static float RestView => IsFarView ? 60 : 50;

    /// <summary>How long a fish of so many kilograms is shown, in metres: the smallest is seen well, and the largest fits into the picture.</summary>
    public static float ShownLength(float size) => 2.15f * Math.Clamp(0.8f * MathF.Pow(size, 0.06f), 0.74f, 1);

    /// <summary>A fight begins: the fish leaps with the hook. A found thing stays under water until it is lifted.</summary>
    public void ShowOnBattleFishOrItem()
    {
        ShowOffBattleFishOrItem();
        m_bIsZoomInAniDone = m_bIsZoomOutAniDone = m_bFishJumpPlaying = false;
        m_fPowerZoomValue = 0;
        if (FishManager.Instance?.fishData is not { } fish)
            return;
        var isFish = fish.id < FishRules.FirstItem;
        Hub.BattleResult_grp?.Tween_Result_fish?.SetShowFaceCamera(isFish);
        if (!isFish || GlobalData.Instance().GetFishLoadPathFromID(fish.id) is not { } record)
            return;
        trf_BatttleFish = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Fish_prefab/", record.prefabPath, Lure);
        trf_BatttleFish.SetLayerRecursively(Lure.Layer);
        (body, jump) = (trf_BatttleFish.GetInChildren<FishBody>(), trf_BatttleFish.GetInChildren<ClipPlayer>());
        LiftAniManager.Instance?.MakeLiftFish();
        PlayFishJumpAni();
        PlayZoom(ZoomIn);
        View?.Shake(14);
    }

    public void ShowOffBattleFishOrItem()
    {
        if (trf_BatttleFish is null)
            return;
        // gone in its first leap
        if (!m_bIsZoomInAniDone)
            PlayZoom(ZoomOut);
        Objects.DestroyNow(trf_BatttleFish);
        (trf_BatttleFish, body, jump) = (null, null, null);
        _fishLineRender.Hold(null);
    }

    /// <summary>True when the fish leaps; one that is in the air already doesn't.</summary>
    public bool FishJump()
    {
        if (m_bFishJumpPlaying || jump is null or { IsPlaying: true })
            return false;
        PlayFishJumpAni();
        return m_bFishJumpPlaying = true;
    }

    /// <summary>The leaping fish is seen, to its tail.</summary>
    public bool IsLeaping => jump is { IsPlaying: true };

    /// <summary>No jump and no camera move is under way: the fish may swim aside.</summary>
    public bool IsPossMoveFish() => m_bIsZoomInAniDone && m_bIsZoomOutAniDone && !IsZooming && !m_bFishJumpPlaying;

    public void StartLoadingZoom()
    {
        m_bIsPlayingLoadingZoom = true;
        if (View is { } view)
            view.FieldOfView = 30;
    }

    public override void Update()
    {
        if (View is not { } view)
            return;
        var state = StateManager.Instance?.gameState ?? eState.None;
        ShowGauge(StateManager.Instance is { IsFishOnHook: true });
        FollowHook();
        if (state == eState.Battle && m_bIsZoomInAniDone && m_bIsZoomOutAniDone)
            FollowFight(view);
        else if (state == eState.Idle)
            DrawBack(view);
    }

    bool IsZooming => View?.Object.Get<ClipPlayer>() is { IsPlaying: true };

    static void PlayZoom(string clip) => View?.Object.Get<ClipPlayer>()?.Play(clip);

    void PlayFishJumpAni()
    {
        trf_BatttleFish!.LocalScale = new(ShownLength(FishManager.Instance!.fishData!.Size));
        body!.Facing = FightingFish.Instance is { SwimsLeft: false } ? -1 : 1;
        trf_BatttleFish.SetActive(true);
        jump!.Play();
        _fishLineRender.Hold(body.mouth);
    }

    /// <summary>Head first it is back in the water, and the line leads to where it fights on.</summary>
    public void Dive() => _fishLineRender.Hold(FightingFish.Instance?.mouth);

    void Submerge()
    {
        trf_BatttleFish?.SetActive(false);
        Dive();
    }

    /// <summary>Nearer for the leap with the hook, then back.</summary>
    void FollowHook()
    {
        var isJumping = jump is { IsPlaying: true };
        if (!m_bIsZoomInAniDone)
        {
            if (isJumping)
                return;
            m_bIsZoomInAniDone = true;
            m_bIsZoomOutAniDone = jump is null;
            if (jump is null)
                return;
            Submerge();
            PlayZoom(ZoomOut);
        }
        else if (!isJumping)
            m_bIsZoomOutAniDone = true;
    }

    void FollowFight(CameraControl view)
    {
        if (!IsZooming)
        {
            var full = Player.Instance.Tension;
            var tension = full > 0 ? GameData.Instance.Tension / full : 0;
            if (FlickActionManager.Instance!.bPowerMode)
                m_fPowerZoomValue = MathF.Min(m_fPowerZoomValue + 2 * GameTime.Delta, 1);
            else if (m_fPowerZoomValue > 0)
                m_fPowerZoomValue = MathF.Max(m_fPowerZoomValue - 0.1f - 2 * GameTime.Delta, 0);
            Zoom(view, tension, m_fPowerZoomValue);
        }
        if (!m_bFishJumpPlaying || jump is { IsPlaying: true })
            return;
        Submerge();
        m_bFishJumpPlaying = false;
    }

    static void Zoom(CameraControl view, float tension, float power)
    {
        CameraManager.Instance!.FollowCameraFeverValue(IsFarView && 4 * power > tension ? 1 - power : 0);
        view.FieldOfView = IsFarView ? 50 - 10 * MathF.Max(tension, 4 * power) : 40 - 30 * MathF.Max(tension, power);
    }

    void DrawBack(CameraControl view)
    {
        if (m_bIsPlayingLoadingZoom)
        {
            view.FieldOfView = MathF.Min(view.FieldOfView + 50 * GameTime.Delta, RestView);
            m_bIsPlayingLoadingZoom = view.FieldOfView < RestView;
            return;
        }
        var step = 80 * GameTime.Delta;
        view.FieldOfView += Math.Clamp(RestView - view.FieldOfView, -step, step);
    }

    /// <summary>The tension gauge names what is on the hook.</summary>
    void ShowGauge(bool on)
    {
        var hub = VeskUI_Control.instance;
        if (!on || FishManager.Instance?.fishData is not { } fish)
        {
            hub.ShowOffGaugeFish();
            return;
        }
        hub.TensionGague_grp.Lable_FishName.Text = fish.Fishname;
        if (fish.id >= FishRules.FirstItem)
        {
            hub.SetTensionFishGrade(NoGrade);
            hub.ShowOnGaugeFish(0, FishManager.ItemModels.ElementAtOrDefault(fish.id - FishRules.FirstItem) ?? "", fish.id);
        }
        else
        {
            if (gaugeModel.Id != fish.id)
                gaugeModel = (fish.id, $"FS_{fish.id:000}");
            hub.ShowOnGaugeFish(1, gaugeModel.Name, fish.id);
        }
    }
}
