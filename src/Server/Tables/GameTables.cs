/*
 * Loads the game's JSON tables from one folder into typed, read-only collections. The constructor
 * fills them all, so a missing file or a malformed row stops the start and not a later request.
 * ReadRows handles tables that are objects keyed by id with columns by position, and Read those
 * that map straight to a type. Both get their bytes from Text, as does ItemTable, which passes
 * them on unparsed.
 */
using System.Text.Json;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The game's own tables, read once at the start. They decide what exists, what it costs and what it pays.</summary>
public sealed class GameTables
{
    readonly string folder;

    /// <param name="folder">Holds "ItemData", "Server" and the other tables that the game ships.</param>
    public GameTables(string folder)
    {
        // Comes first, because each read below builds its path from this field.
        this.folder = folder;
        // Columns are taken by position: a column that is added or removed in the file before one
        // of these shifts the meaning of the numbers without an error, as long as the types still
        // fit.
        Fish = ReadRows("ItemData/Fish", (id, row) =>
            new FishRow(id, row[1].GetInt32(), row[5].GetSingle(), row[6].GetSingle(), row[29].GetInt32(), row[30].GetInt32()));
        // Rods, lines, lures and reels share this one dictionary, so an id used by two kinds
        // throws here.
        Gear = ReadGear().ToDictionary(gear => gear.Id);
        TackleBoxes = Read<List<PackageData>>("Server/TackleBoxes");
        // Needs Gear and TackleBoxes, so both have to be read before it.
        Prices = new PriceTable(Gear.Values, TackleBoxes);
        Missions = ReadRows("DailyQuest/Data", (id, row) => new MissionRow(id, Number(row[1]), Number(row[2]), Number(row[4])));
        Stages = Read<List<StageRow>>("Server/MainQuest").ToDictionary(stage => stage.questID);
        StarMissions = Read<List<StarQuestData>>("Server/StarQuest");
        MapQuests = Read<List<MapQuestRow>>("Server/SpotQuest").ToDictionary(map => map.mapNum, map => map.quests);
        Attendance = Read<List<AttendanceRow>>("Server/Attendance");
        Coupons = Read<List<CouponRow>>("Server/Coupons");
        Store = Read<List<BucksShopData>>("Server/Store");
        Packages = Read<List<PackageRow>>("Server/Packages");
        Events = Read<EventTable>("Server/Events");
        AlbumQuests = Read<List<Result_4015.Result_4015_Data>>("Server/AlbumQuest").ToDictionary(quest => quest.fId);
    }

    public IReadOnlyDictionary<int, FishRow> Fish { get; }
    public IReadOnlyDictionary<int, GearRow> Gear { get; }
    public PriceTable Prices { get; }
    public IReadOnlyDictionary<int, MissionRow> Missions { get; }
    /// <summary>The road, from 1001 up without a gap.</summary>
    public IReadOnlyDictionary<int, StageRow> Stages { get; }
    public IReadOnlyList<StarQuestData> StarMissions { get; }
    public IReadOnlyDictionary<int, List<SpotQuestData>> MapQuests { get; }
    public IReadOnlyList<AttendanceRow> Attendance { get; }
    public IReadOnlyList<CouponRow> Coupons { get; }
    /// <summary>The recharge store's products.</summary>
    public IReadOnlyList<BucksShopData> Store { get; }
    public IReadOnlyList<PackageRow> Packages { get; }
    /// <summary>A rod, a line and lures together, for bucks.</summary>
    public IReadOnlyList<PackageData> TackleBoxes { get; }
    public EventTable Events { get; }
    public IReadOnlyDictionary<int, Result_4015.Result_4015_Data> AlbumQuests { get; }

    /// <summary>One of the item tables as it is, for a client that asks for it.</summary>
    public byte[] ItemTable(string name) => Text($"ItemData/{name}");

    IEnumerable<GearRow> ReadGear()
    {
        // The grades stand beside the names, and are the same in every language.
        var grades = new[] { "RodName/En", "LineName/En" }.SelectMany(table => ReadRows(table, (_, row) => Number(row[1]))).ToDictionary();

        // A rod without a row in the name table has no grade, and the lookup throws. The same
        // holds for lines. Both name tables go into one dictionary, so a rod and a line can't
        // share an id.
        var rods = ReadRows("ItemData/Rod", (id, row) => new GearRow(GearKind.Rod, id)
        {
            Index = row[0].GetInt32(), Rank = row[1].GetInt32(), Grade = grades[id], MaxLevel = row[2].GetInt32(),
            Coins = row[4].GetInt32(), Bucks = row[5].GetInt32(), Durability = row[6].GetInt32(),
            RepairPrice = row[10].GetSingle(), UpgradePrice = row[11].GetInt32(),
        });
        // The first seven columns match those of the rods, but the repair and upgrade prices stand
        // at 14 and 15, not at 10 and 11.
        var lines = ReadRows("ItemData/Line", (id, row) => new GearRow(GearKind.Line, id)
        {
            Index = row[0].GetInt32(), Rank = row[1].GetInt32(), Grade = grades[id], MaxLevel = row[2].GetInt32(),
            Coins = row[4].GetInt32(), Bucks = row[5].GetInt32(), Durability = row[6].GetInt32(),
            RepairPrice = row[14].GetSingle(), UpgradePrice = row[15].GetInt32(),
        });
        // Lures have no column for a highest level, so coins and bucks stand one place earlier
        // than for rods. Grade, MaxLevel, Durability and both repair and upgrade prices stay 0.
        var lures = ReadRows("ItemData/Lure", (id, row) => new GearRow(GearKind.Lure, id)
        {
            Index = row[0].GetInt32(), Rank = row[1].GetInt32(), Coins = row[3].GetInt32(), Bucks = row[4].GetInt32(),
            ExperienceBonus = row[12].GetSingle(),
        });
        // The row holds no index, so it comes from the id: FirstReel gets 0, the next id 1. Coins
        // stay 0.
        var reels = ReadRows("ItemData/Reel", (id, row) => new GearRow(GearKind.Reel, id)
        {
            Index = id - GearRules.FirstReel, Bucks = row[0].GetInt32(), ExperienceBonus = row[6].GetSingle(),
        });
        return [.. rods.Values, .. lines.Values, .. lures.Values, .. reels.Values];
    }

    /// <summary>
    /// The rows must be read before the document is disposed, which ToDictionary does by running
    /// the whole query here. The read function has to copy values out and must not keep a
    /// JsonElement. A repeated id throws.
    /// </summary>
    Dictionary<int, T> ReadRows<T>(string table, Func<int, JsonElement, T> read)
    {
        using var document = JsonDocument.Parse(Text(table));
        return document.RootElement.EnumerateObject()
            .Select(row => (Id: int.Parse(row.Name), row.Value))
            .ToDictionary(row => row.Id, row => read(row.Id, row.Value));
    }

    T Read<T>(string table) => Json.Read<T>(Text(table));

    /// <summary>
    /// Goes to the disk at each call, so ItemTable gives the file as it is now, while the parsed
    /// tables stay as they were at the start.
    /// </summary>
    byte[] Text(string table) => File.ReadAllBytes(Path.Combine(folder, $"{table}.json"));

    /// <summary>
    /// Takes a number or a text of digits, since ToString gives 5 for both. A null becomes an empty
    /// text and throws.
    /// </summary>
    static int Number(JsonElement value) => int.Parse(value.ToString());
}
