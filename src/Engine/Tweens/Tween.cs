namespace Ostrelle.Engine;

/// <summary>
/// A tween that lives on its object and can be played forward and backward from wherever it stands. It plays when it is shown
/// enabled, switches itself off at the end, and runs on real time.
/// </summary>
public abstract class Tween : Component
{
    bool backwards;
    bool isSpent;
    float waited;

    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    public Ease Ease { get; set; } = Eases.Linear;
    public TweenLoop Loop { get; set; }

    /// <summary>Begin anew whenever the object is shown.</summary>
    public bool ReplaysWhenShown { get; set; }

    /// <summary>From 0 (start) to 1 (end), before easing.</summary>
    public float Factor { get; set; }
    public Action? Finished { get; set; }

    public override void OnEnabled()
    {
        waited = 0;
        isSpent = false;
        if (ReplaysWhenShown)
            ResetToBeginning();
    }

    public override void Update()
    {
        if (isSpent)
            return;
        var delta = GameTime.RealDelta;
        if (waited < Delay)
        {
            waited += delta;
            return;
        }
        Factor += (backwards ? -delta : delta) / Math.Max(Duration, 0.0001f);
        var isOver = Factor is > 0.99999f or < 0.00001f && (backwards ? Factor < 0.5f : Factor > 0.5f);
        if (isOver && Loop == TweenLoop.None)
        {
            Factor = backwards ? 0 : 1;
            OnUpdate(Ease(Factor), true);
            isSpent = true;
            Enabled = ReplaysWhenShown;
            Finished?.Invoke();
            return;
        }
        if (isOver && Loop == TweenLoop.Loop)
            Factor -= MathF.Floor(Factor);
        else if (isOver)
        {
            Factor = Math.Clamp(Factor, 0, 1);
            backwards = !backwards;
        }
        OnUpdate(Ease(Factor), false);
    }

    public void PlayForward() => Play(false);
    public void PlayBackward() => Play(true);

    public void Play(bool backward)
    {
        backwards = backward;
        isSpent = false;
        waited = 0;
        Enabled = true;
    }

    /// <summary>Back to the start of its way (when it plays backward, that is the end pose), without stopping it.</summary>
    public void ResetToBeginning()
    {
        Factor = backwards ? 1 : 0;
        isSpent = false;
        waited = 0;
        OnUpdate(Ease(Factor), false);
    }

    public void Restart()
    {
        backwards = false;
        ResetToBeginning();
        Enabled = true;
    }

    public virtual void SetStartToCurrentValue() { }
    public virtual void SetEndToCurrentValue() { }

    protected abstract void OnUpdate(float factor, bool isFinished);
}
