namespace Ostrelle.Game;

// What lists of players ask of screens that others write. Whoever lands the real member takes its line out of here.

public sealed partial class AquariumUI
{
    public static void OpenUserAquarium(string nickName, int userIndex) => ComingSoon.Show();
}
