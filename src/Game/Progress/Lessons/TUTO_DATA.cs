namespace Ostrelle.Game;

/// <summary>A lesson: its steps in their order, and whether the player has had it.</summary>
sealed class TUTO_DATA(params TUTO_Action[] steps)
{
    public bool bIsEnd;
    public readonly TUTO_Action[] step_data = steps;

    /// <summary>There is something to show it with. Otherwise it waits for its next occasion.</summary>
    public Func<bool> CanBegin { get; init; } = static () => true;
}
