namespace Ostrelle.Game;

/// <summary>A lesson explains something.</summary>
public sealed class cSystemHelpPause : PauseSystem
{
    protected override bool IsHelp => true;
}
