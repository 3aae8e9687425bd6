using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Duels of twelve fish: more fish win, then the earlier last one. The others live on this machine, so they answer at once.</summary>
public sealed class Duels(GameClock clock)
{
    public const int Lost = 0, Won = 1, Drawn = 2;

    /// <summary>By outcome.</summary>
    static readonly int[] LeaguePoints = [10, 50, 20], Tokens = [2, 10, 5];

    /// <summary>The opponent's run of that day, the same for everybody who meets him.</summary>
    public static (int Count, int Time) RunOf(SimulatedPlayer opponent, int day) => RunIn(opponent.Form(day + 1));

    /// <summary>His record of all days.</summary>
    public static (int Count, int Time) BestOf(SimulatedPlayer opponent) => RunIn(opponent.BestForm);

    static (int Count, int Time) RunIn(double form) => (Math.Min(2 + (int)(form * (RunRules.DuelFish - 1)), RunRules.DuelFish), (int)(RunRules.Longest * (1 - form / 2)));

    /// <summary>Some of those around the player challenge him in the course of the day.</summary>
    public bool HasChallenged(SimulatedPlayer opponent)
    {
        var luck = opponent.Luck(clock.Today + 2);
        return luck.Next(8) == 0 && luck.NextDouble() <= clock.DayProgress;
    }

    /// <summary>Decides a run that has just been handed in, and pays for it.</summary>
    public static void Settle(Account account, Duel duel)
    {
        var (count, time) = RunOf(SimulatedPlayer.Find(duel.Opponent)!, duel.Day);
        duel.Outcome = (duel.Count - count, time - duel.Time) switch
        {
            ( > 0, _) or (0, > 0) => Won,
            (0, 0) => Drawn,
            _ => Lost,
        };
        duel.TokensWon = Tokens[duel.Outcome];
        account.GotchaPoints += duel.TokensWon;
        if (duel.IsWithFriend)
            return;
        duel.PointsWon = LeaguePoints[duel.Outcome];
        account.League.Points += duel.PointsWon;
    }
}
