using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One state of the fishing round. Touches and frames reach only the current one.</summary>
public abstract class GameSystem
{
    protected static Player Player => Player.Instance;
    protected static StateManager Round => StateManager.Instance!;
    protected static GameData Fight => GameData.Instance;
    protected static BattleUI Screen => BattleUI.Instance!;
    protected static FishManager Hooked => FishManager.Instance!;
    protected static TutorialMgr? Lessons => TutorialMgr.Instance;

    // the scene's parts that nearly every state moves
    protected static LureManager Lure => LureManager.Instance!;
    protected static FishLineManager Line => FishLineManager.Instance!;
    protected static CameraManager View => CameraManager.Instance!;
    protected static RodManager Rod => RodManager.Instance!;
    protected static ParticleManager Effects => ParticleManager.Instance!;
    protected static SoundManager? Sounds => SoundManager.Instance;

    /// <summary>None until the lesson about casting spots, and in duels.</summary>
    protected static VFX_CastingSpotMgr? Spots => Screen.castSpot.Alive()?.Child(0).Get<VFX_CastingSpotMgr>();

    protected static bool IsLesson(params ReadOnlySpan<int> lessons)
    {
        if (Lessons is { } manager)
            foreach (var lesson in lessons)
                if (manager.IsPlayingLesson(lesson))
                    return true;
        return false;
    }

    public virtual void Start() { }
    public virtual void Update() { }

    /// <param name="nextState">The one that is entered now.</param>
    public virtual void End(eState nextState) { }
    public virtual void TouchBegin(Touch touch) { }
    public virtual void TouchMoved(Touch touch) { }
    public virtual void TouchEnded(Touch touch) { }

    /// <summary>The lure hangs on the rod again and nothing on it.</summary>
    protected static void HangLure()
    {
        Lure.EnableObject();
        Line.ResetLinePoint();
        Hooked.RestFishObject();
    }

    protected static void EndPowerMode()
    {
        FlickActionManager.Instance!.FlickActionReset();
        Screen.flickActionUI.EndFlickAnim();
        Screen.flickActionUI.EndFlickGuage();
    }

    /// <summary>The fight asks for nothing any more.</summary>
    protected static void HideHints()
    {
        Screen.slider.Object.SetActive(false);
        Screen.slider.ShowOFFSetTheHook();
        Hub.SetTensionBarGuard(0);
        Lessons?.ShowOffTensionWarning();
    }
}
