using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// What a message looks like, and what its answers do beside closing it. Short ones stand in the middle; the others begin their
/// lines at one edge.
/// </summary>
sealed record Message(string Icon = "bell", TextAlign Lines = TextAlign.Left)
{
    public string Picture => "icon/" + Icon;

    /// <summary>Gets the words as they are written.</summary>
    public Func<string, string>? Fill { get; init; }

    /// <summary>What its one button says, if not OK.</summary>
    public Func<string>? OK { get; init; }

    public Action? Yes { get; init; }
    public Action? No { get; init; }

    /// <summary>What was paid for; it begins when the money has flown.</summary>
    public Action? Paid { get; init; }

    /// <summary>Its yes only leads to a shop or to the gear, so a key may say it.</summary>
    public bool IsHarmless { get; init; }

    /// <summary>No key answers it by chance, and it can always be answered, whatever the screens are waiting for.</summary>
    public bool EndsGame => Yes == GameLoop.Quit || No == GameLoop.Quit;
}
