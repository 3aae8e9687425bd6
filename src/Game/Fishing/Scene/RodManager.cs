using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>
/// The rod in hand: its model, where it points and how it bends. Rod and hand belong to the player's eye: they keep their
/// place in the picture however near the camera goes.
/// </summary>
public sealed class RodManager : Component
{
    const float fAniFullTime = 1.2f, aniSpreed = 1.7f;

    /// <summary>The bend of a rod that only carries its lure.</summary>
    const float CheckTime = 0.05f;

    // the two views that the held rod is made for: height of the picture and how far down it looks, in degrees
    static readonly (float Angle, float Down) CalmView = (60, 9.7f), FightView = (54, 14.6f);
    static readonly Vector3 Eye = new(0, 1.5f, 1.5f);

    /// <summary>The rod's tip, from which lure and line hang.</summary>
    public SceneObject rodEdge = null!;
    public RodControl rodControl = null!;

    /// <summary>Takes the rod from the places it is made for to the eye's own.</summary>
    public SceneObject stance = null!;

    /// <summary>The player is winding; power mode runs. The fight tells.</summary>
    public bool bRollingReel, m_bIsPowerMode;

    HeldRod? rodObject;
    float fAniCheckTime;
    float ranOut;
    Quaternion aim = Quaternion.Identity, behind = Quaternion.Identity;
    Spring raised, bend;

    public static RodManager? Instance => Living<RodManager>.One;

    /// <summary>The record of the shown model.</summary>
    public RodData? rodData { get; private set; }

    /// <summary>How far the rod is bent, from 0 to 1.</summary>
    public float currentAnitime { get; private set; }

    public override void Start() => SetRodType();

    public void SetRodType()
    {
        if (rodObject is not null || Player.Instance.GetEquippedRodData() is not { } equipped)
            return;
        rodData = equipped;
        rodObject = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Rod_prefab/", equipped.abPrefabPath, stance).Get<HeldRod>()!;
        rodObject.Object.SetLayerRecursively(Object.Layer);
    }

    public void ChangeRod()
    {
        rodControl.Reset();
        Objects.DestroyNow(rodObject?.Object);
        rodObject = null;
        SetRodType();
        // the new rod quivers in the hand
        bend.Speed = 6;
    }

    public bool CheckCast() => rodControl.IsCast;
    public void SetCastState(bool on) => rodControl.IsCast = on;
    public void SetCast() => rodControl.SetCast();
    public void Pause() => rodControl.Pause = true;
    public void Resume() => rodControl.Pause = false;

    public override void Update()
    {
        var state = StateManager.Instance?.gameState ?? eState.None;
        var (turn, load) = Wanted(state);
        currentAnitime = load > currentAnitime
            ? MathF.Min(load, currentAnitime + GameTime.Delta * aniSpreed)
            : MathF.Max(load, currentAnitime - GameTime.Delta * aniSpreed * 1.5f);
        if (currentAnitime >= 0.5f)
            turn += Tremble() * (currentAnitime + 1);
        aim = Quaternion.Lerp(aim, Angles.ToRotation(turn), MathF.Min(GameTime.Delta * 20, 1));
        raised.Follow(state == eState.Battle ? 1 : 0, 1.6f, 0.6f);
        bend.Follow(MathF.Max(currentAnitime, rodControl.SwingLoad * 0.6f), 3.2f, 0.3f);
        TurnReel(state);
    }

    public override void LateUpdate()
    {
        FollowEye();
        if (rodObject is null)
            return;
        var turn = Angles.ToRotation(new(rodControl.SwingAngle, 0, 0)) * Quaternion.Slerp(Quaternion.Identity, aim, 0.6f - 0.35f * raised.Value);
        // seen from behind, a rod that bends forward looks straight: in a fight it gives way to the side as well
        var pull = rodControl.lurePos.Position + new Vector3(3 * raised.Value, 0, 0);
        // and it is never quite straight with a fish on it
        var load = 0.12f + 0.28f * raised.Value + (0.83f - 0.28f * raised.Value) * bend.Value;
        rodObject.Hold(raised.Value, Math.Clamp(load, 0, 1.05f), pull, turn);
        rodEdge.Position = rodObject.Tip;
    }

    /// <summary>Where the rod points, in degrees, and how much it bends.</summary>
    (Vector3 Aim, float Bend) Wanted(eState state)
    {
        switch (state)
        {
            case eState.None or eState.Idle:
                fAniCheckTime = 0;
                return (default, CheckTime);
            case eState.Cast:
                // it stays low while the lure soars
                fAniCheckTime = 0;
                return (Towards(lureControl.Landing), 0);
            case eState.Lure:
                fAniCheckTime = 0;
                return (Towards(rodControl.lurePos.Position), 0);
            case eState.Battle:
                return (Towards(rodControl.lurePos.Position), FightBend());
            case eState.Catch or eState.Failed:
                return (new(80, 0, 0), 0);
            default:
                return (default, 0);
        }
    }

    Vector3 Towards(Vector3 lure)
    {
        var hand = rodObject?.Object.Position ?? Eye;
        lure.Y += Math.Clamp(Vector3.Distance(hand, lure) * 0.5f, 0, 3);
        var angles = Angles.Of(Angles.Looking(hand - lure));
        return new(angles.X > 180 ? angles.X - 360 : angles.X, angles.Y > 180 ? angles.Y - 360 : angles.Y, 0);
    }

    /// <summary>Winding loads the rod in little more than a second; let go, only a tight line keeps it bent.</summary>
    float FightBend()
    {
        fAniCheckTime = m_bIsPowerMode ? fAniFullTime
            : Math.Clamp(fAniCheckTime + GameTime.Delta * (bRollingReel ? 1 : -3.5f), 0, fAniFullTime);
        var wound = fAniCheckTime / fAniFullTime;
        var pulled = m_bIsPowerMode ? 1 : MathF.Min(Hub.TensionGague_grp.Tension_gauge.FillAmount * 1.7f, 1);
        return bRollingReel ? MathF.Max(wound, pulled) : MathF.Min(wound, pulled);
    }

    /// <summary>The handle turns with the player's finger, the spool also when line is taken.</summary>
    void TurnReel(eState state)
    {
        if (rodObject is null || rodControl.Pause || BattleUI.Instance is not { } screen)
            return;
        if (state == eState.Cast || state == eState.Battle && !bRollingReel)
            ranOut -= GameTime.Delta * 900;
        rodObject.TurnReel(-screen.reelControl.rotateAngle, -screen.reelControl.rotateAngle - ranOut);
    }

    /// <summary>A new direction each frame, without a draw from the game's own luck.</summary>
    static Vector3 Tremble() => new(MathF.Sin(GameTime.Frame * 2.1f), MathF.Sin(GameTime.Frame * 2.9f + 1), 0);

    void FollowEye()
    {
        if (CameraManager.Instance?.camCon?.eye is not { } eye)
            return;
        // a heavy rod lags a little when the view turns
        behind = Quaternion.Slerp(behind, eye.Object.Rotation, 0.35f);
        var share = Math.Clamp(raised.Value, 0, 1);
        var size = MathF.Tan(eye.FieldOfView * MathF.PI / 360) / MathF.Tan(float.Lerp(CalmView.Angle, FightView.Angle, share) * MathF.PI / 360);
        Object.Position = eye.Object.Position;
        Object.Rotation = Quaternion.Slerp(eye.Object.Rotation, behind, 0.5f);
        Object.LocalScale = new(size, size, 1);
        var back = Quaternion.Inverse(Angles.ToRotation(new(float.Lerp(CalmView.Down, FightView.Down, share), 180, 0)));
        (stance.LocalRotation, stance.LocalPosition) = (back, Vector3.Transform(-Eye, back));
    }
}
