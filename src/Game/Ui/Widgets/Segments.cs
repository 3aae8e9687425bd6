using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>A choice between a few words that stand side by side.</summary>
public sealed class Segments : Component
{
    public Label[] Options { get; set; } = [];

    /// <summary>Lies behind the chosen word.</summary>
    public SceneObject Mark { get; set; } = null!;
    public TextStyle On { get; set; } = null!;
    public TextStyle Off { get; set; } = null!;

    /// <summary>The player has chosen another one.</summary>
    public Action<int>? Changed { get; set; }

    public int Selected
    {
        get;
        set
        {
            field = value;
            Mark.LocalPosition = Options[value].Object.LocalPosition;
            for (var i = 0; i < Options.Length; i++)
                Options[i].Style = i == value ? On : Off;
        }
    }

    public void Press(SceneObject option)
    {
        var pressed = Array.FindIndex(Options, label => label.Object == option);
        if (pressed == Selected)
            return;
        Selected = pressed;
        Changed?.Invoke(pressed);
    }
}
