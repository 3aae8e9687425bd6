using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// One step of a lesson. It talks, points at something to press, or lets the player try. What it points at is the real thing
/// on the real screen: the step waits until that can be reached, and a press goes to it.
/// </summary>
sealed record TUTO_Action
{
    enum Kind { Talk, Press, Try, Watch }

    Kind kind;

    /// <summary>The number of the help text.</summary>
    public int? dialogue_num { get; private init; }
    public Func<Widget?>? Target { get; private init; }

    /// <summary>Ends a step that lies over nothing.</summary>
    public Func<bool>? Until { get; private init; }

    /// <summary>The player has done it before, so it is left out.</summary>
    public Func<bool>? IsDone { get; init; }

    /// <summary>All has been taught and given: it only shows where to go from here, and who leaves now has had the lesson.</summary>
    public bool IsWayOn { get; init; }

    /// <summary>After so long it is over in any case.</summary>
    public float Lasts { get; init; } = float.PositiveInfinity;

    /// <summary>Does it for the player who hasn't found out how after a while.</summary>
    public Action? Help { get; init; }

    /// <summary>What the step changes when it comes.</summary>
    public Action? Begin { get; init; }

    /// <summary>Which of the panel's pictures stands over the guide's words, -1 for none.</summary>
    public int Content { get; init; } = -1;

    /// <summary>There is something to look at, so nothing is darkened. While the step waits for a press, everything else can be pressed, too.</summary>
    public bool IsClear { get; init; }

    /// <summary>The press that ends the guide's words already does what they ask for.</summary>
    public bool EndsWithPress { get; init; }

    /// <summary>Plays while the guide speaks, with the seconds since it began.</summary>
    public Action<TutorialPanel, float>? Demo { get; init; }

    /// <summary>The words stay until a tap leads on.</summary>
    public bool IsTalk => kind == Kind.Talk;
    public bool HasWords => dialogue_num is not null;
    public bool IsPress => kind == Kind.Press;
    public bool IsTry => kind == Kind.Try;

    /// <summary>Nothing lies over the game.</summary>
    public bool IsOpen => kind is Kind.Try or Kind.Watch;

    /// <summary>A tap leads on.</summary>
    public static TUTO_Action Say(int text, Func<Widget?>? about = null) => new() { kind = Kind.Talk, dialogue_num = text, Target = about };
    public static TUTO_Action Say(int text, string about) => Say(text, Named(about));

    /// <param name="text">What the guide says about it; the press itself leads on.</param>
    public static TUTO_Action Press(Func<Widget?> target, int? text = null) => new() { kind = Kind.Press, Target = target, dialogue_num = text };
    public static TUTO_Action Press(string target, int? text = null) => Press(Named(target), text);

    /// <param name="text">What the guide says meanwhile, without being in the way; it goes by itself.</param>
    public static TUTO_Action Try(Func<bool> until, int? text = null) => new() { kind = Kind.Try, Until = until, dialogue_num = text };

    /// <summary>Something plays that the player only looks at.</summary>
    public static TUTO_Action Watch(Func<bool> until) => new() { kind = Kind.Watch, Until = until };

    /// <summary>The topmost shown widget of that name.</summary>
    public static Func<Widget?> Named(string name) => () =>
    {
        var shown = UiTree.Shown;
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i].Object.Name == name)
                return shown[i];
        return null;
    };
}
