using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Plays a timeline from its beginning whenever its object is shown. Hidden, all pieces wait at their start again.</summary>
public sealed class Presentation : Component
{
    bool isArmed;
    float time;

    public Timeline Steps { get; set; } = null!;

    /// <summary>Seconds until the object hides itself; 0 leaves that to others.</summary>
    public float HideAfter { get; set; }

    /// <summary>It has hidden itself, which is not so when others did.</summary>
    public Action? Ended { get; set; }

    public override void OnEnabled()
    {
        Rest();
        isArmed = true;
        time = 0;
    }

    public override void Update()
    {
        if (isArmed)
            Steps.Play(Object);
        isArmed = false;
        if (HideAfter > 0 && time > HideAfter)
        {
            Object.SetActive(false);
            Ended?.Invoke();
        }
        time += GameTime.Delta;
    }

    public override void OnDisabled()
    {
        Rest();
        // what was to end by itself doesn't begin again when the screen around it is opened the next time
        if (HideAfter > 0)
            Object.SetActive(false);
    }

    void Rest()
    {
        Timeline.Stop(Object);
        Steps.Reset(Object);
    }
}
