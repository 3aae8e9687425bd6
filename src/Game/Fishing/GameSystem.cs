using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>One state of the fishing round. Touches and frames reach only the current one.</summary>
public abstract class GameSystem
{
    protected static VeskUI_Control Hub => VeskUI_Control.instance;
    protected static Player Player => Player.Instance;
    protected static StateManager Round => StateManager.Instance!;
    protected static BattleUI Screen => BattleUI.Instance!;
    protected static TutorialMgr? Lessons => TutorialMgr.Instance;

    public virtual void Start() { }
    public virtual void Update() { }
    public virtual void End(eState nextState) { }
    public virtual void TouchBegin(Touch touch) { }
    public virtual void TouchMoved(Touch touch) { }
    public virtual void TouchEnded(Touch touch) { }
}
