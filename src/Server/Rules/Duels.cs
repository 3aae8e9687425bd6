using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Duels of twelve fish: more fish win, then the earlier last one.</summary>
public sealed class Duels(GameClock clock)
{
    public const int Lost = 0, Won = 1, Drawn = 2, Unanswered = 3;

    static readonly TimeSpan TimeToAnswer = TimeSpan.FromMinutes(5);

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

    public bool IsAnswered(Duel duel) =>
        duel.Count >= 0 && (HasChallenged(SimulatedPlayer.Find(duel.Opponent)!) || clock.Now >= duel.Finished + (long)TimeToAnswer.TotalMilliseconds);

    /// <summary>Tells the outcome; the first time also pays for it.</summary>
    public int Settle(Account account, Duel duel)
    {
        if (duel.IsPaid)
            return duel.Outcome;
        return IsAnswered(duel) ? Pay(account, duel) : Unanswered;
    }

    /// <summary>Pays what the player has not looked at. An answer that is still missing comes in before the day's end.</summary>
    public static void SettleAll(Account account)
    {
        foreach (var duel in account.League.Duels.Where(duel => duel is { Count: >= 0, IsPaid: false }))
            Pay(account, duel);
    }

    static int Pay(Account account, Duel duel)
    {
        var (count, time) = RunOf(SimulatedPlayer.Find(duel.Opponent)!, duel.Day);
        duel.Outcome = (duel.Count - count, time - duel.Time) switch
        {
            ( > 0, _) or (0, > 0) => Won,
            (0, 0) => Drawn,
            _ => Lost,
        };
        duel.IsPaid = true;
        duel.TokensWon = Tokens[duel.Outcome];
        account.GotchaPoints += duel.TokensWon;
        if (!duel.IsWithFriend)
        {
            duel.PointsWon = LeaguePoints[duel.Outcome];
            account.League.Points += duel.PointsWon;
        }
        return duel.Outcome;
    }
}
