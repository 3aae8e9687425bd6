namespace Ostrelle.Engine;

/// <summary>On or off. Toggles of one group (not 0) switch each other off.</summary>
public sealed class Toggle : Widget
{
    public Toggle() => TakesInput = true;

    public int Group { get; set; }

    /// <summary>Shown while it is on, and while it is off.</summary>
    public SceneObject? OnMark { get; set; }
    public SceneObject? OffMark { get; set; }
    public Action<Toggle>? Changed { get; set; }

    /// <summary>The toggle whose handler runs now.</summary>
    public static Toggle? Current { get; private set; }

    public bool Value
    {
        get;
        set
        {
            var isNew = field != value;
            field = value;
            ShowMarks();
            if (!isNew)
                return;
            if (value && Group != 0)
                foreach (var other in Scenes.FindAllByType<Toggle>())
                    if (other != this && other.Group == Group)
                        other.Value = false;
            var before = Current;
            Current = this;
            Changed?.Invoke(this);
            Current = before;
        }
    }

    public override void Created() => ShowMarks();

    protected internal override void OnPress()
    {
        if (Pressed is null)
            SoundPress();
        if (!Value || Group == 0)
            Value = !Value;
        base.OnPress();
    }

    void ShowMarks()
    {
        OnMark?.SetActive(Value);
        OffMark?.SetActive(!Value);
    }
}
