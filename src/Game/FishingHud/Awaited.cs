namespace Ostrelle.Game;

// What the fight screen asks of screens that others write. Whoever lands the real member takes its line out of here.

public sealed partial class DailyAlbum
{
    public bool isDailyFish(int fishID, int grade) => false;
}
