using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The window of friends.</summary>
public sealed partial class Friend_Panel : Component
{
    public static Friend_Panel? Instance => Living<Friend_Panel>.One;
    public SceneObject mainWindow = null!;
    public static void OpenFriendPanel() => ComingSoon.Show();
}
