/*
 * Stands for an aquarium that is never active: opening it, whoever the owner, just shows the
 * coming-soon notice.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The aquarium, where caught fish grow.</summary>
public sealed partial class AquariumUI : Component, IBackKey
{
    public static AquariumUI? Instance => Living<AquariumUI>.One;
    public bool IsActive => false;
    public void FinishAD(bool finished) { }
    public static void OpenAquarium(int owner) => ComingSoon.Show();
    public bool CheckBackKey() => false;
}
