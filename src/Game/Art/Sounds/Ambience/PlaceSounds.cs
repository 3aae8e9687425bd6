/*
 * Turns a table of nine fishing places into named sound recipes and answers what to play on a
 * given map. PlaceOf leads from a map number to a row of Soundscapes, and LoopOf, ShotsOf and
 * MusicOf go through it, so they agree on the place. The loop and shot names they return must
 * match names in All; the music names have no recipe here. Loop mixes a place's background from
 * the helpers in Nature, each layer scaled by the strengths in its row.
 */
namespace Ostrelle.Game.Art;

/// <summary>What the fishing places sound like: for each map one endless loop and three single sounds that come now and then.</summary>
public static class PlaceSounds
{
    /// <summary>
    /// Rushing takes its length from the tape, but Lapping, Stream and Crickets are told theirs, so
    /// the tape and these calls must share this value.
    /// </summary>
    const float Seconds = 32;

    /// <summary>"Bird_0" and so on.</summary>
    public const int BirdPhrases = 5;

    /// <summary>
    /// How much there is of each, from 0 to 1. <c>Voices</c> are birds by day and crickets by night. Of the single sounds the first
    /// comes seldom and the last most often.
    /// </summary>
    sealed record Soundscape(string Name, float Surf, float Lapping, float Stream, float Wind, float Rumble, float Voices, string[] Day,
        string[] Night);

    /// <summary>
    /// Row order matters: PlaceOf turns maps 101 to 118 into rows 0 to 8 and picks rows 1, 2 and 5
    /// by number, so a row put in the middle moves places to other maps. The table must stand above
    /// All, whose initializer reads it at once, because static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly Soundscape[] Soundscapes =
    [
        new("Lagoon", 0.9f, 0.3f, 0, 0.15f, 0, 0.6f, ["FishJump", "Gulls", "Warbler"], ["FishJump", "Frogs", "Whale"]),
        new("Mere", 0, 0.9f, 0, 0.15f, 0, 0.8f, ["FishJump", "Loon", "Warbler"], ["Loon", "Owl", "Frogs"]),
        new("Harbour", 0.2f, 1, 0, 0.15f, 0, 0.1f, ["Gulls", "Rope", "Buoy"], ["FishJump", "Buoy", "Rope"]),
        new("Fjord", 0.2f, 0.6f, 0, 0.6f, 0, 0.1f, ["Gulls", "Gust", "Whale"], ["Whale", "Gust", "Owl"]),
        new("River", 0, 0.2f, 0.9f, 0.15f, 0, 0.8f, ["FishJump", "Cuckoo", "Warbler"], ["FishJump", "Owl", "Frogs"]),
        new("Forest", 0, 0.6f, 0.2f, 0.5f, 0, 0.5f, ["FishJump", "Cuckoo", "Gust"], ["Owl", "Loon", "Gust"]),
        new("Jungle", 0, 0.3f, 0.6f, 0.1f, 0, 1, ["FishJump", "Frogs", "Warbler"], ["FishJump", "Frogs", "Owl"]),
        new("Volcano", 0.6f, 0.2f, 0, 0.3f, 0.9f, 0, ["Rumble", "Gulls", "Gust"], ["Rumble", "Whale", "Gust"]),
        new("Ice", 0.2f, 0.4f, 0, 0.7f, 0, 0, ["IceBells", "Gust", "Whale"], ["IceBells", "Gust", "Whale"]),
    ];

    /// <summary>
    /// The recipes hold functions, so building this list makes no tape. The Bird_ phrases take
    /// seeds 71 to 75 and sides from 0.8 down to -0.8, which spreads them from right to left.
    /// </summary>
    internal static readonly SoundRecipe[] All =
    [
        .. Soundscapes.SelectMany(place => new SoundRecipe[]
        {
            new($"Ambient_{place.Name}", -29, () => Loop(place, isNight: false)),
            new($"Ambient_{place.Name}Night", -29, () => Loop(place, isNight: true)),
        }),
        .. Enumerable.Range(0, BirdPhrases).Select(i => new SoundRecipe($"Bird_{i}", -30,
            () => new Tape(2).Warbler(0, 1, 0.8f - 0.4f * i, 71 + i).Room(0.5f, 1.4f, 4000))),
        new("Gulls", -28, () => new Tape(4).Gull(0, 1, -0.5f, 1050).Gull(0.7f, 0.8f, -0.4f, 1120).Gull(1.25f, 0.6f, -0.2f, 1090)
            .Room(0.5f, 1.8f, 2500)),
        new("Warbler", -30, () => new Tape(3).Warbler(0, 1, 0.5f, 1).Warbler(0.9f, 0.7f, 0.5f, 2).Room(0.4f, 1.4f, 3500)),
        new("Cuckoo", -29, () => new Tape(4).Whistle(0, 1, -0.5f, (700, 690, 0.2f), (555, 550, 0.35f))
            .Whistle(1.2f, 0.9f, -0.5f, (700, 690, 0.2f), (555, 550, 0.35f)).Room(0.5f, 1.6f, 2500)),
        new("Loon", -28, () => new Tape(6).Whistle(0, 1, 0.4f, (520, 560, 0.45f), (820, 860, 0.9f), (600, 540, 0.6f))
            .Room(0.7f, 2.8f, 2500)),
        new("Owl", -29, () => new Tape(5).Whistle(0, 1, -0.3f, (370, 350, 0.45f))
            .Whistle(0.95f, 0.8f, -0.3f, (360, 365, 0.14f), (370, 335, 0.6f)).Room(0.5f, 2, 2000)),
        new("Frogs", -29, () => new Tape(3).Frog(0, 1, 0.4f, 520).Frog(0.45f, 0.9f, 0.4f, 530).Frog(0.8f, 0.6f, -0.5f, 410)
            .Room(0.25f, 1, 3000)),
        new("FishJump", -26, () => new Tape(3).Splash(0, 0.5f, 0.15f, 95).Splash(0.45f, 1, 0.35f, 96).Room(0.35f, 1.4f, 3000)),
        new("Whale", -27, () => new Tape(9).Whistle(0, 1, 0.2f, (190, 260, 1.2f), (260, 150, 1.6f))
            .Whistle(0.1f, 0.7f, -0.2f, (570, 780, 1.2f), (780, 452, 1.5f)).Room(0.9f, 4, 1200)),
        new("Gust", -29, () => new Tape(5).Add(0, 1, Tone.Rush(320, 620, new(1.6f, 3), 1.4f, 97), -0.4f)
            .Add(0.3f, 0.7f, Tone.Rush(520, 330, new(1.5f, 3), 1.8f, 98), 0.5f)),
        new("Rope", -29, Rope),
        new("Buoy", -29, () => new Tape(6).Add(0, 1, Bell(415), 0.5f).Add(1.15f, 0.6f, Bell(415), 0.5f).Room(0.5f, 2.5f, 2500)),
        new("IceBells", -29, () => new Tape(6).Glitter(0, 1, 1.8f, 83, 90, 86, 95, 93).Room(0.6f, 3.5f, 5000)),
        new("Rumble", -26, () => new Tape(5).Add(0, 0.6f, Tone.Rush(75, 45, new(0.9f, 3.2f), 0.8f, 99))
            .Add(0.2f, 0.5f, Tone.Rush(190, 90, new(0.7f, 2.5f), 0.8f, 100), 0.3f).Bubbles(0.8f, 0.5f, 30, 2.2f, 300, 900, 101)),
    ];

    /// <summary>The endless loop of a map. Maps count from 101; each place has a day and then a night. Duels are fought in the harbour, and time attacks in the forest.</summary>
    public static string LoopOf(int map) => $"Ambient_{PlaceOf(map).Name}{(IsNight(map) ? "Night" : "")}";

    /// <summary>
    /// Hands out the table's own array, not a copy. Map 102, the Lagoon by night, gives FishJump,
    /// Frogs, Whale.
    /// </summary>
    public static IReadOnlyList<string> ShotsOf(int map) => IsNight(map) ? PlaceOf(map).Night : PlaceOf(map).Day;

    /// <summary>The piece that is played there while nothing bites.</summary>
    public static string MusicOf(int map) => PlaceOf(map).Name switch
    {
        "Fjord" or "Ice" => "BGM_WatersCold",
        "Volcano" => "BGM_WatersDark",
        "Jungle" when IsNight(map) => "BGM_WatersDark",
        _ => "BGM_Waters",
    };

    /// <summary>How many small birds are heard over an endless loop, from 0 to 1.</summary>
    public static float BirdsOf(string loop) => Array.Find(Soundscapes, place => loop == $"Ambient_{place.Name}")?.Voices ?? 0;

    /// <summary>
    /// Even numbers are nights only from 101 to 118: map 102 is night, while map 200 is even and
    /// still day.
    /// </summary>
    static bool IsNight(int map) => map is > 100 and <= 118 && map % 2 == 0;
    /// <summary>
    /// Whole division gives a day and its night the same row: 101 and 102 give 0, 117 and 118 give
    /// 8. Numbers without a case fall back to row 1, the Mere, so the index stays inside the table.
    /// </summary>
    static Soundscape PlaceOf(int map) => Soundscapes[map switch { > 100 and <= 118 => (map - 101) / 2, 200 => 2, 201 => 5, _ => 1 }];

    static Tape Loop(Soundscape place, bool isNight)
    {
        // Built from the name so that it is the same in every run, which string.GetHashCode does
        // not promise. The Mere gives 4 * 31 + 77 = 201 by day and 701 by night.
        var seed = place.Name.Length * 31 + place.Name[0] + (isNight ? 500 : 0);
        var tape = new Tape(Seconds, isLoop: true);
        // Both layers have 4 swells, so the hiss at 2600 Hz rises roughly with the deep rush at
        // 480 Hz, as one surf.
        if (place.Surf > 0)
            tape.Rushing(0.5f * place.Surf, 480, 0.5f, 4, 0.9f, seed).Rushing(0.16f * place.Surf, 2600, 0.6f, 4, 0.95f, seed + 10);
        if (place.Lapping > 0)
            tape.Lapping(0.5f * place.Lapping, Seconds, seed + 20);
        // Stream's second layer of bubbles starts at half the loop and lasts a whole one, so it
        // runs past the end and counts on isLoop.
        if (place.Stream > 0)
            tape.Stream(0.5f * place.Stream, Seconds, seed + 30);
        // Swell counts are whole numbers, so the strength at the end meets that at the start. With
        // 2 and 6 swells the low and high wind do not move as one.
        if (place.Wind > 0)
            tape.Rushing(0.45f * place.Wind, 330, 1.6f, 2, 0.8f, seed + 40).Rushing(0.1f * place.Wind, 3400, 0.7f, 6, 0.9f, seed + 45);
        if (place.Rumble > 0)
            tape.Rushing(1.2f * place.Rumble, 65, 0.9f, 2, 0.6f, seed + 50)
                .Bubbles(0, 0.2f * place.Rumble, 120, Seconds, 90, 260, seed + 55);
        // By day Voices is not used here; BirdsOf hands it out instead, and gives 0 for a night
        // loop.
        if (isNight)
            tape.Crickets(0.03f * place.Voices, Seconds, 6, seed + 60);
        return tape;
    }

    static Tape Rope()
    {
        var tape = new Tape(2.5f);
        var chance = new Chance(102);
        // The sine makes the creak swell and fade: about 0.13 at the start, 1 at 0.55 s and 0.13
        // again near 1.1 s. Pitch climbs meanwhile from 190 to nearly 289 Hz.
        for (float at = 0; at < 1.1f; at += chance.Between(0.02f, 0.045f))
            tape.Add(at, MathF.Sin(MathF.PI * (at + 0.05f) / 1.2f),
                Tone.Struck(190 + 90 * at, new(1, 0.5f, 0.09f), new(2.4f, 1, 0.07f), new(3.9f, 0.2f, 0.03f)), 0.3f);
        return tape.Room(0.2f, 0.9f, 2500);
    }

    /// <summary>
    /// The first values follow the partials of a cast bell: an octave below the strike note, the
    /// note itself, a minor third and an octave above. For 415 Hz they are 207.5, 415, 498 and 830,
    /// with 2.76 on top.
    /// </summary>
    static float[] Bell(float hz) =>
        Tone.Struck(hz, new(0.5f, 0.4f, 3), new(1, 1, 2.4f), new(1.2f, 0.5f, 1.8f), new(2, 0.4f, 1.1f), new(2.76f, 0.2f, 0.5f));
}
