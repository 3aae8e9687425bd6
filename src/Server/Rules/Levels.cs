using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Experience and what a new level brings.</summary>
public static class Levels
{
    /// <summary>The first levels come quickly; later waters give far more experience, and their levels ask for it.</summary>
    public static int Needed(int level) => 100 + 70 * (level - 1) + 7 * (level - 1) * (level - 1) * (level - 1);

    /// <summary>All that it takes from the first level up to this one.</summary>
    public static int ExperienceFor(int level) => Enumerable.Range(1, level - 1).Sum(Needed);

    public static void AddExperience(Account account, int experience)
    {
        account.TotalExperience += experience;
        account.Experience += experience;
        while (account.Experience >= Needed(account.Level))
        {
            account.Experience -= Needed(account.Level);
            account.Level++;
            account.Bucks += LevelRules.Bucks;
            account.Energy += LevelRules.MostEnergy(account.Level);
        }
    }
}
