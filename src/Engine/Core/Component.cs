using System.Collections;

namespace Ostrelle.Engine;

/// <summary>
/// A piece of behaviour on an object. Override the calls you need; only overridden per-frame calls cost anything.
/// Created and enabled run inside the call that shows the object, start runs before its first frame.
/// </summary>
public abstract class Component : IMortal
{
    static long lastSerial;

    readonly CallSet calls;
    bool enabled = true;
    bool isCreated;

    protected Component() => calls = CallSet.Of(GetType());

    public SceneObject Object { get; internal set; } = null!;
    public bool IsDestroyed { get; private set; }

    /// <summary>Creation order, which is the order of the per-frame calls.</summary>
    internal long Serial { get; } = ++lastSerial;
    internal bool IsStarted { get; private set; }

    /// <summary>It gets its calls now: enabled, on a shown object.</summary>
    public bool IsOn { get; private set; }

    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (Object is { ActiveInHierarchy: true })
                Settle();
        }
    }

    public virtual void Created() { }
    public virtual void OnEnabled() { }
    public virtual void Start() { }
    public virtual void Update() { }
    public virtual void LateUpdate() { }
    public virtual void FixedUpdate() { }
    public virtual void OnDisabled() { }
    public virtual void OnDestroyed() { }
    public virtual void OnAppPause(bool paused) { }
    public virtual void OnAppFocus(bool focused) { }

    /// <summary>The player closes the window. False keeps it open, and tells why.</summary>
    public virtual bool OnAppClose() => true;

    public override string ToString() => $"{GetType().Name} on {Object}";

    /// <summary>Runs the first part at once and the rest as its waits end. It ends when this object is hidden or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);
    public void StopAllRoutines() => Routines.StopAllOf(this);

    public void After(float seconds, Action call) => StartRoutine(CallLater(seconds, call));

    static IEnumerator CallLater(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }

    internal void Create()
    {
        if (isCreated || IsDestroyed || !Object.ActiveInHierarchy)
            return;
        isCreated = true;
        SceneTree.Register(this);
        Guard.Run(this, static c => c.Created());
    }

    /// <summary>Brings the calls in line with what is shown now.</summary>
    internal void Settle()
    {
        var isShown = !IsDestroyed && Object.ActiveInHierarchy;
        if (isShown)
            Create();
        else
            Routines.StopAllOf(this);
        var on = isShown && enabled && Object.ActiveInHierarchy;
        if (on == IsOn)
            return;
        IsOn = on;
        if (on)
        {
            FrameCalls.Add(this, calls);
            Guard.Run(this, static c => c.OnEnabled());
        }
        else
        {
            FrameCalls.Remove(this, calls);
            Guard.Run(this, static c => c.OnDisabled());
        }
    }

    internal void BeginFrames()
    {
        IsStarted = true;
        Guard.Run(this, static c => c.Start());
    }

    internal void End()
    {
        if (IsDestroyed)
            return;
        if (IsOn)
        {
            IsOn = false;
            FrameCalls.Remove(this, calls);
            Guard.Run(this, static c => c.OnDisabled());
        }
        IsDestroyed = true;
        Routines.StopAllOf(this);
        if (!isCreated)
            return;
        SceneTree.Forget(this);
        Guard.Run(this, static c => c.OnDestroyed());
    }

    internal void CopyTo(Component copy, SceneObject owner)
    {
        copy.Object = owner;
        copy.enabled = enabled;
    }
}
