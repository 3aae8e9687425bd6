/*
 * Checks the game's tables for mistakes that would show only in play: cells of the wrong kind,
 * double indexes, missing names or looks, and stages that don't fit the road. CheckTables runs
 * first over the shape of the rows and goes on to the rules between tables only if that found
 * nothing. The checks don't throw for a broken rule but add to the shared list of problems through
 * Require and Report, so one run lists many. Members gives a table's named rows, Rows its plain
 * ones, and Find and Has look up one entry.
 */
using System.Globalization;
using System.Text.Json;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

public sealed partial class DataLint
{
    const string Missions = "DailyQuest/Data";
    /// <summary>
    /// Upper limits for the tables; LureModels is one more than the highest model number a lure may
    /// have.
    /// </summary>
    const int MostSpecies = 162, MostRodsOrLines = 25, LureModels = 37;

    /// <summary>Each table's columns: i whole number, f number, t text.</summary>
    static readonly Dictionary<string, string> Columns = new()
    {
        ["ItemData/Fish"] = "iifffffffff" + "t" + "fff" + "fff" + "fff" + "fff" + "fff" + "iiii",
        ["ItemData/CatchItem"] = "iifffffffff" + "t",
        ["ItemData/CatchItemdata"] = "iifffffffff",
        ["ItemData/Rod"] = "iiiiiififtfi",
        ["ItemData/Line"] = "iiiiiifiitfffffi",
        ["ItemData/Lure"] = "iiiiiifiifffft" + "iiiiiiiiii" + "tfffff",
        ["ItemData/Item"] = "itiiit",
        ["ItemData/Reel"] = "iiiffff",
        ["DailyQuest/Data"] = "ttttt",
    };

    void CheckTables()
    {
        // The list may already hold problems from other checks, so only its growth tells whether
        // the columns are sound.
        var before = problems.Count;
        foreach (var (table, columns) in Columns)
            CheckColumns(table, columns);
        if (problems.Count > before)
            return; // the rules below take whole rows for granted

        CheckFish();
        foreach (var table in new[] { "ItemData/Fish", "ItemData/Rod", "ItemData/Line", "ItemData/Lure", "ItemData/Item" })
            CheckIndexes(table);
        CheckGear("ItemData/Rod", "RodName/En", 9, id => $"ROD_{id}");
        CheckGear("ItemData/Line", "LineName/En", 9, id => $"LINE_{id}");
        CheckLures();
        CheckStages();
        // Each claim has its row, and there is one more; fewer rows fail as well as more.
        Require(Members(Missions).Count() == MissionRules.Claims + 1, Missions, "", $"must hold {MissionRules.Claims + 1} rows: the server's reply has room for no more");
    }

    /// <summary>
    /// A row may be longer than its columns say, and the cells beyond them are not looked at. One
    /// that is too short is reported once and skipped, for its cells can't all be read.
    /// </summary>
    void CheckColumns(string table, string columns)
    {
        foreach (var row in Members(table))
        {
            if (row.Value.ValueKind != JsonValueKind.Array || row.Value.GetArrayLength() < columns.Length)
            {
                Report(table, row.Name, $"needs {columns.Length} values");
                continue;
            }
            for (var i = 0; i < columns.Length; i++)
                Require(Fits(row.Value[i], columns[i]), table, $"{row.Name}[{i}]", $"can't be {row.Value[i].GetRawText()}");
        }
    }

    /// <summary>
    /// A whole number must also fit into 32 bits, so 5.5 and 3000000000 both fail as i but pass as
    /// f.
    /// </summary>
    static bool Fits(JsonElement value, char kind) => kind switch
    {
        't' => value.ValueKind == JsonValueKind.String,
        'i' => value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out _),
        _ => value.ValueKind == JsonValueKind.Number,
    };

    /// <summary>
    /// The first cell of a row is its index. Rows are grouped by it, and one message names all the
    /// rows that share it.
    /// </summary>
    void CheckIndexes(string table)
    {
        foreach (var rows in Members(table).GroupBy(row => row.Value[0].GetInt32()).Where(group => group.Count() > 1))
            Report(table, string.Join(" and ", rows.Select(row => row.Name)), $"share the index {rows.Key}");
    }

    /// <summary>
    /// Holds each species against the other tables that must know it. Row names have to be whole
    /// numbers, since int.Parse throws on anything else.
    /// </summary>
    void CheckFish()
    {
        const string table = "ItemData/Fish";
        var fish = Members(table).ToList();
        var inAlbum = Rows("Server/AlbumQuest").Select(quest => quest.GetProperty("fId").GetInt32()).ToHashSet();
        // Only the part named Fish counts; the names of its entries are the ids of the fish.
        var looks = Members("Art/FishModels").Where(static part => part.Name == "Fish").SelectMany(static part => part.Value.EnumerateObject())
            .Select(static look => look.Name).ToHashSet();
        Require(fish.Count <= MostSpecies, table, "", $"holds more than {MostSpecies} species");
        foreach (var id in new[] { "1", "32", "42" })
            Require(Has(table, id), table, id, "is missing; the golden fish and the time attack need it");

        foreach (var row in fish)
        {
            var id = int.Parse(row.Name);
            // Together with the check for double indexes this leaves no gaps: with 90 fish, each
            // number from 1 to 90 is used once.
            Require(row.Value[0].GetInt32() >= 1 && row.Value[0].GetInt32() <= fish.Count, table, row.Name, "has an index outside 1 to the number of fish");
            Require(row.Value[1].GetInt32() is >= 0 and <= 6, table, row.Name, "has no grade from 0 to 6");
            Require(row.Value[5].GetSingle() > 0, table, row.Name, "weighs nothing");
            // The id is filled up to three digits: fish 7 has the model FS_007 and fish 801 has
            // FS_801.
            Require(row.Value[11].GetString() == $"FS_{id:D3}", table, row.Name, $"has the model {row.Value[11]}, and its own is FS_{id:D3}");
            Require(looks.Contains(row.Name), "Art/FishModels", $"Fish.{row.Name}", "is missing, so this fish would have no look");
            Require(Has("FishName/En", row.Name), "FishName/En", row.Name, "is missing");
            Require(inAlbum.Contains(id), "Server/AlbumQuest", row.Name, "is missing, so the album would keep this fish dark");
        }
        // Rare fish don't count here, so a map on which only they live is reported.
        for (var map = RoadRules.FirstMap; map <= RoadRules.LastMap; map++)
            Require(fish.Any(row => int.Parse(row.Name) < FishRules.FirstRare && LivesOn(row.Value, map)), table, "", $"has no ordinary fish for map {map}, so nothing would bite there");
    }

    /// <summary>
    /// A fish names up to two maps, in the last two of its 31 columns.
    /// </summary>
    static bool LivesOn(JsonElement fish, int map) => fish[29].GetInt32() == map || fish[30].GetInt32() == map;

    /// <summary>
    /// Serves rods and lines, whose model follows from the id alone. The look is searched for under
    /// the expected name and not the one in the row, so a wrong cell doesn't hide a missing look.
    /// </summary>
    void CheckGear(string table, string names, int modelColumn, Func<int, string> model)
    {
        Require(Members(table).Count() <= MostRodsOrLines, table, "", $"holds more than {MostRodsOrLines} rows, and the rest is never read");
        foreach (var row in Members(table))
        {
            Require(row.Value[modelColumn].GetString() == model(int.Parse(row.Name)), table, row.Name, $"has the unknown model {row.Value[modelColumn]}");
            CheckLook(model(int.Parse(row.Name)));
            CheckGearName(names, row.Name);
        }
    }

    void CheckLures()
    {
        const string table = "ItemData/Lure";
        foreach (var row in Members(table))
        {
            // A lure's model is a number and a second part joined by an underscore. The number
            // must be below 37: 12_3 passes, while 37_1 and 12 do not.
            var model = row.Value[13].GetString()!.Split('_');
            Require(model.Length == 2 && int.TryParse(model[0], out var number) && number < LureModels, table, row.Name, $"has the unknown model {row.Value[13]}");
            CheckLook(row.Value[13].GetString()!);
            // The ten shares are running totals, so equal neighbours are allowed: 10, 30, 30 and
            // then 100 to the end passes, but 10, 30, 20 does not. The last must be 100.
            var shares = Enumerable.Range(14, 10).Select(i => row.Value[i].GetInt32()).ToList();
            Require(shares.SequenceEqual(shares.Order()) && shares[^1] == 100, table, row.Name, "must attract grades in rising shares up to 100");
            CheckGearName("LureName/En", row.Name);
        }
    }

    /// <summary>
    /// The looks are grouped by kind, and it is enough that one of the groups has the model.
    /// </summary>
    void CheckLook(string model) =>
        Require(Members("Art/GearModels").Any(kind => kind.Value.TryGetProperty(model, out _)), "Art/GearModels", model, "is missing, so this gear would have no look");

    /// <summary>A piece of gear is named with its grade and its stars.</summary>
    void CheckGearName(string names, string id)
    {
        // The order matters: each test makes the next one possible, so a missing entry or a short
        // array ends here without an exception. Grade and stars are read through their text, so
        // both 3 and "3" will do.
        var isRight = Has(names, id) && files[names].GetProperty(id) is { ValueKind: JsonValueKind.Array } name && name.GetArrayLength() == 3
            && int.TryParse(name[1].ToString(), out var grade) && grade is >= 1 and <= 5
            && float.TryParse(name[2].ToString(), NumberStyles.Float, null, out _);
        Require(isRight, names, id, "needs a name, a grade from 1 to 5 and the stars");
    }

    void CheckStages()
    {
        const string table = "Server/MainQuest";
        // The quest number that the coming row must have. It grows by one per row, whatever the
        // row holds.
        var next = RoadRules.FirstQuest;
        foreach (var stage in Rows(table))
        {
            var (quest, map) = (stage.GetProperty("questID").GetInt32(), stage.GetProperty("mapNum").GetInt32());
            var id = $"{quest}";
            var fish = $"{stage.GetProperty("f_id").GetInt32()}";
            // After a gap the later rows are reported too, since the count doesn't catch up: 1, 2,
            // 4, 5 names both 4 and 5.
            Require(id == $"{next++}", table, id, "breaks the row of stages, which has no gaps");
            Require(map == RoadLand.MapAt(RoadRules.StageOf(quest)), table, id, "lies on another water than the land around it, which RoadLand tells");

            if (!Has("ItemData/Fish", fish))
                Report(table, id, $"asks for fish {fish}, which doesn't exist");
            else if (int.Parse(fish) >= FishRules.FirstRare) // ordinary fish come from other waters when a stage asks for them
                Require(LivesOn(files["ItemData/Fish"].GetProperty(fish), map), table, id, $"asks for fish {fish}, which doesn't live there");

            // One star that asks for more than one fish is enough to make the number necessary in
            // the text of every language.
            var needsCount = stage.GetProperty("stars").EnumerateArray().Any(star => star.GetProperty("goalCount").GetInt32() > 1);
            foreach (var language in Languages)
                CheckStageText($"MainQuest/Desc/{language}", id, Find($"FishName/{language}", fish) ?? "", needsCount);
        }
        // By now next has grown by the number of rows, so this compares that number with the
        // length of the road, which the loop can't notice when rows are missing at the end.
        Require(next == RoadRules.FirstQuest + RoadRules.Stages, table, "", $"has {next - RoadRules.FirstQuest} stages, and the road {RoadRules.Stages}");
    }

    void CheckStageText(string texts, string id, string fish, bool needsCount)
    {
        // A missing text is taken as empty, so it is reported as not naming the fish instead of
        // throwing.
        var text = Find(texts, id) ?? "";
        Require(text.Contains(fish), texts, id, $"doesn't name the fish, {fish}; delete it in every language, and ./drive 'stagetexts assets/Data' writes it anew");
        Require(!needsCount || text.Contains("##"), texts, id, "lacks ##, the number of fish");
    }
}
