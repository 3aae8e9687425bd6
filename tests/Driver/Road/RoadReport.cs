/*
 * Collects what happens on the road and prints it as a table at the end. Each cast opens or
 * continues a Leg, one stay at a water, and a Wish, one star of a stage; fights, rests and counts
 * are then booked on the newest of them. So a cast has to come before EndFight and Rest, while
 * Count also works without one. Hook and Tick measure a fight, and EndFight turns the ticks into a
 * Bout. Write only reads what has been gathered.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;

namespace Ostrelle.Driver;

/// <summary>What a walk along the road was like: a line for each water, in the order in which the road comes by.</summary>
sealed class RoadReport
{
    /// <summary>What each water's line counts.</summary>
    public const string BetterGear = "better gear taken", Upgrade = "upgrade";

    /// <summary>
    /// A leg that begins at stage 330 or before belongs to the way out, a later one to the way
    /// home.
    /// </summary>
    const int LongestWaits = 5, LastStageOut = 330;

    /// <summary>
    /// One unbroken stay at a water. Coming back to the same map after another one makes a new leg,
    /// since only the last leg is compared.
    /// </summary>
    sealed class Leg(int map, int first)
    {
        public int Map => map;
        public int First => first;
        public int Last, Casts, MostCasts, HardestStage, Rests, Energy, Coins, Shells, Level, Power, Tension;
        public double Seconds;
        public TimeSpan Rested;
        public readonly List<Bout> Bouts = [];
        public readonly Dictionary<string, int> Done = [];

        public List<Bout> With(Rank rank) => Bouts.FindAll(bout => bout.Rank == rank);
    }

    /// <summary>The giants that the way home asks for count as rare.</summary>
    enum Rank { Ordinary, Rare, Boss }

    /// <summary>
    /// Seconds are the counted ticks times GameTime.RealDelta, so the hurry between fights does not
    /// enter into them.
    /// </summary>
    sealed record Bout(Rank Rank, float Seconds, bool IsLanded, bool HadPower);

    readonly List<Leg> legs = [];
    readonly Dictionary<string, int> done = [], spent = [];
    readonly List<Wish> wishes = [];
    int ticks;
    /// <summary>
    /// Zero means that there has been no cast yet.
    /// </summary>
    double lastCast;
    /// <summary>
    /// Stays null until the first rest, and then Write leaves its line out.
    /// </summary>
    double? playedBeforeRest;

    static VeskUI_Control Hub => VeskUI_Control.instance;

    public void Count(string what)
    {
        Add(done, what, 1);
        // Before the first cast there is no leg, and only the total is kept.
        if (legs.Count > 0)
            Add(legs[^1].Done, what, 1);
    }

    public void Spend(string what, int amount) => Add(spent, what, amount);

    static void Add(Dictionary<string, int> counts, string what, int amount) => counts[what] = counts.GetValueOrDefault(what) + amount;

    public void Cast()
    {
        var (map, quest) = (Hub.selectMapControl.currStage, Hub.mainQuest_Mamanger.GetCurrentQuest()!);
        // A new wish begins when the stage or its number of stars differs from the last one; until
        // then further casts add to the same wait.
        if (wishes.Count == 0 || (wishes[^1].Stage, wishes[^1].Stars) != (RoadRules.StageOf(quest.questID), quest.endCount))
            wishes.Add(new(quest));
        var wish = wishes[^1];
        wish.Cast();
        if (legs.Count == 0 || legs[^1].Map != map)
            legs.Add(new(map, wish.Stage));
        var (leg, player) = (legs[^1], Player.Instance);
        leg.Last = wish.Stage;
        leg.Casts++;
        // Only a greater number replaces the old one, so of two stages with equally many casts the
        // earlier is named.
        if (wish.Casts > leg.MostCasts)
            (leg.MostCasts, leg.HardestStage) = (wish.Casts, wish.Stage);
        (leg.Level, leg.Power, leg.Tension) = (player.Rank + 1, player.Power, player.Tension);
        (leg.Energy, leg.Coins, leg.Shells) = (player.energy, player.coins, player.GotchaPoint);
        // The time since the previous cast goes to the leg of the present one: casts at 100 and
        // 130 add 30 seconds here, even if the water changed in between.
        leg.Seconds += lastCast == 0 ? 0 : GameTime.Now - lastCast;
        lastCast = GameTime.Now;
    }

    public void Hook() => ticks = 0;

    public void Tick() => ticks++;

    public void EndFight(bool isLanded)
    {
        // Without a fish there is nothing to sort, and the fight is left out of wish and leg
        // alike.
        if (FishManager.Instance is not { fishData: { } fish })
            return;
        wishes[^1].EndFight(fish, isLanded);
        // Boss is asked first, so a boss stays one even if another rule would call it rare.
        var rank = FishRules.IsBoss(fish.id) ? Rank.Boss : FishRules.IsRare(fish.id) || wishes[^1].IsGiant(fish) ? Rank.Rare : Rank.Ordinary;
        // Fish with an id beyond LastBoss count for the wish but not in the table.
        if (fish.id <= FishRules.LastBoss)
            legs[^1].Bouts.Add(new(rank, ticks * GameTime.RealDelta, isLanded, Hub.facebook_json.BattleLogJson.feverCount > 0));
    }

    public void Rest(TimeSpan pause)
    {
        // Set at the first rest only. The legs' seconds grow only in Cast, so the sum reaches up
        // to the last cast before it.
        playedBeforeRest ??= legs.Sum(leg => leg.Seconds);
        legs[^1].Rests++;
        legs[^1].Rested += pause;
    }

    /// <summary>Fights in seconds and percent; what the player has as it was at the last cast there.</summary>
    public void Write()
    {
        // The widths in these two headings match those in the row below; change them together.
        Console.WriteLine("                             | ordinary fish    | rare      boss      |                     |          |                      |");
        Console.WriteLine("stages  water casts most at  |  s landed power  |  s landed  s landed | level power tension | gear  up | energy  coins shells | minutes rests hours");
        foreach (var leg in legs)
        {
            var (ordinary, rare, boss) = (leg.With(Rank.Ordinary), leg.With(Rank.Rare), leg.With(Rank.Boss));
            Console.WriteLine($"{leg.First,3}-{leg.Last,-3} {leg.Map,5} {leg.Casts,5} {leg.MostCasts,4} {leg.HardestStage,3} | {Time(ordinary),2} {Landed(ordinary),6} {Share(ordinary, bout => bout.HadPower),5}  | {Time(rare),2} {Landed(rare),6} {Time(boss),2} {Landed(boss),6} "
                + $"| {leg.Level,5} {leg.Power,5} {leg.Tension,7} | {leg.Done.GetValueOrDefault(BetterGear),4} {leg.Done.GetValueOrDefault(Upgrade),3} | {leg.Energy,6} {leg.Coins,6} {leg.Shells,6} | {leg.Seconds / 60,7:0} {leg.Rests,5} {leg.Rested.TotalHours,5:0}");
        }
        // a water sees so few of them that the mean of its percentages would flatter
        foreach (var way in legs.GroupBy(leg => leg.First <= LastStageOut ? "out" : "home"))
            Console.WriteLine($"landed on the way {way.Key}: {InAll(way, Rank.Rare)} rare fish, {InAll(way, Rank.Boss)} bosses");
        if (playedBeforeRest is { } seconds)
            Console.WriteLine($"the energy was first used up after {seconds / 60:0} minutes");
        Console.WriteLine("the longest waits:");
        // The sort is stable, so equal waits stay in the order of the road.
        foreach (var wish in wishes.OrderByDescending(wish => wish.Casts).Take(LongestWaits))
            Console.WriteLine($"  {wish}");
        Console.WriteLine(List(done));
        Console.WriteLine(List(spent));
    }

    static string List(Dictionary<string, int> counts) => string.Join(", ", counts.OrderBy(pair => pair.Key).Select(pair => $"{pair.Value} {pair.Key}"));

    /// <summary>
    /// Takes landed fish only: 20 and 40 seconds give 30. With none landed the average is of a
    /// single 0, which fails the test and prints a dash.
    /// </summary>
    static string Time(List<Bout> bouts) => bouts.Where(bout => bout.IsLanded).Select(bout => bout.Seconds).DefaultIfEmpty().Average() is > 0 and var time ? $"{time:0}" : "-";

    static string InAll(IEnumerable<Leg> legs, Rank rank)
    {
        var bouts = legs.SelectMany(leg => leg.With(rank)).ToList();
        return $"{bouts.Count(bout => bout.IsLanded)} of {bouts.Count}";
    }

    static string Landed(List<Bout> bouts) => Share(bouts, bout => bout.IsLanded);

    /// <summary>
    /// Whole-number division cuts off the rest: 2 of 3 gives 66%. An empty list gives a dash
    /// instead of a division by zero.
    /// </summary>
    static string Share(List<Bout> bouts, Func<Bout, bool> isSo) => bouts.Count == 0 ? "-" : $"{100 * bouts.Count(isSo) / bouts.Count}%";
}
