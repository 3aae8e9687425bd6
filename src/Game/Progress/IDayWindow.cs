namespace Ostrelle.Game;

/// <summary>A window whose offers, tries or places are those of one day. Open over midnight, it would show what is no longer true.</summary>
interface IDayWindow
{
    void BeginDay();
}
