using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A rage and the short time in which it can be blocked.</summary>
public sealed partial class CrazyIndicate : Component
{
    const float Warning = 0.4f;

    // seconds to block it, by the fish's grade
    static readonly float[] Windows = [1.2f, 1.2f, 1, 0.8f, 0.5f, 0.4f, 0.3f];

    float wait;
    int result;
    bool runs;

    public void StartCrazy()
    {
        wait = Warning + Windows[GameData.Instance.fishdata.level];
        result = 0;
        runs = true;
        Object.SetActive(true);
    }

    public void CancelCrazy()
    {
        if (!runs)
            return;
        runs = false;
        result = 1;
        SetTheHookMgr.Instance!.CreateBlockCrazyFever(Object);
    }

    public void HideCrazy() => runs = false;

    /// <summary>0 not decided yet, 1 blocked, 2 not blocked.</summary>
    public int GetState() => result;
    public bool IsWaitBlockInput() => runs;

    public override void Update()
    {
        if (!runs || (wait -= GameTime.Delta) > 0)
            return;
        runs = false;
        result = 2;
    }
}
