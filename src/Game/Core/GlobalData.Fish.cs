/*
 * Loads the fish table and answers questions about it. DownFishData tries the content server, then
 * LoadFishData parses the text or the packaged table, and loadFishPrefebs rebuilds the array, the
 * ids by grade and the ids by map from it. The lookups read these, so before loading they find
 * nothing. Records are shared data; scene fish are made from them by copying the object of
 * fishTemplet, which must be set beforehand.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The fish of all waters: where they live, how they grade, and where their table comes from.</summary>
public sealed partial class GlobalData
{
    /// <summary>
    /// Grades run from 0 to 6; GradeIcons needs an entry for each, in the same order.
    /// </summary>
    const int GradeCount = 7;
    static readonly TimeSpan DownloadLimit = TimeSpan.FromSeconds(6);
    static readonly string[] GradeIcons = ["grade_e", "grade_d", "grade_c", "grade_b", "grade_a", "grade_s", "grade_ss"];

    readonly List<int>[] fishByGrade = [.. Enumerable.Range(0, GradeCount).Select(_ => new List<int>())];

    public RawFishData[] fishObjectList2 = [];
    public RawFishData? fishObject801;
    public RawFishData? fishObject802;
    public RawFishData[] catchItemDataList2 = [];
    public RawFishData[] catchItemList2 = [];
    public Dictionary<string, MapFishList> mMapFishListDic = [];

    /// <summary>Copied to make fish objects.</summary>
    public FishData fishTemplet = null!;

    /// <summary>The login waits for this.</summary>
    public bool bLoadFishData;
    /// <summary>
    /// Null as long as no download of that table has succeeded.
    /// </summary>
    public string? downDataFish, downDataRod, downDataLine, downDataLure;

    public IReadOnlyList<int> GetFishFromGrade(int grade) => fishByGrade[grade];

    /// <summary>Each file has a few seconds; what doesn't come is read from the package.</summary>
    IEnumerator DownFishData()
    {
        // Without a server address the downloads are skipped and the packaged table is read at
        // once.
        if (ContentServer.Length > 0)
            foreach (var (file, keep) in Downloads())
            {
                // The files come one after another, so four that run into the limit hold up the
                // login for about 24 seconds.
                var request = Platform.Web.Get($"{ContentServer}/game_data/{file}", DownloadLimit);
                yield return Wait.Until(() => request.IsDone);
                // A failed request leaves its field untouched, and the loop goes on with the next
                // file.
                if (request.Error is null)
                    keep(request.Text);
            }
        LoadFishData();
    }

    IEnumerable<(string File, Action<string> Keep)> Downloads() =>
    [
        ("fish.txt", text => downDataFish = text),
        ("Rod.txt", text => downDataRod = text),
        ("Line.txt", text => downDataLine = text),
        ("Lure.txt", text => downDataLure = text),
    ];

    public void LoadFishData()
    {
        // The tables are filled before the flag is set, so whoever waits for it finds them
        // complete.
        loadFishPrefebs(TableRow.ReadAll(downDataFish, "Data/ItemData/Fish", RawFishData.Read));
        bLoadFishData = true;
    }

    void loadFishPrefebs(List<RawFishData> fish)
    {
        // Old entries go first, or a second load would list fish twice. The grade lists are
        // emptied in place, so a list obtained from GetFishFromGrade changes with them; the map
        // dictionary is replaced.
        mMapFishListDic = [];
        foreach (var grade in fishByGrade)
            grade.Clear();
        fishObjectList2 = [.. fish];
        foreach (var one in fish)
        {
            AddFishList(one.level, one.id);
            AddFishToMapDic(one.id, one.map1, one.map2);
        }
        // Must follow the filling of fishObjectList2, where GoldFish looks up its source.
        fishObject801 = GoldFish(42, "FS_801");
        fishObject802 = GoldFish(32, "FS_802");
    }

    /// <summary>
    /// Copies the source's record and changes just the names. If the table lacks the source, the
    /// result is still a record, with nothing but the names set.
    /// </summary>
    RawFishData? GoldFish(int source, string model)
    {
        var copy = new RawFishData();
        GetFishLoadPathFromID(source)?.CloneData(copy);
        copy.prefabPath = copy.name = model;
        return copy;
    }

    void loadCatchItemDataPrefebs() => catchItemDataList2 = [.. TableRow.ReadAll(null, "Data/ItemData/CatchItemdata", RawFishData.ReadItemStats)];
    void loadCatchItemPrefebs() => catchItemList2 = [.. TableRow.ReadAll(null, "Data/ItemData/CatchItem", RawFishData.ReadItem)];

    /// <summary>
    /// Bosses and grades outside 0 to 6 are left out here, but still enter the map lists.
    /// </summary>
    public void AddFishList(int level, int fID)
    {
        if (!FishRules.IsBoss(fID) && level is >= 0 and < GradeCount)
            fishByGrade[level].Add(fID);
    }

    /// <summary>
    /// A map of 0 or less means none: maps 5 and 0 put the fish under "5" alone. The key is the
    /// number as text, and GetMapFishList has to form it the same way.
    /// </summary>
    public void AddFishToMapDic(int id, int map1, int map2)
    {
        foreach (var map in (int[])[map1, map2])
            if (map > 0)
            {
                var key = map.ToString();
                if (!mMapFishListDic.TryGetValue(key, out var fish))
                    mMapFishListDic[key] = fish = new();
                fish.fishList.Add(id);
            }
    }

    /// <summary>The species' own record, not a copy. The two gold fish answer too, but carry the id of the fish they are made from.</summary>
    public RawFishData? GetFishLoadPathFromID(int id) => id switch
    {
        FishRules.GoldFish => fishObject801,
        FishRules.BigGoldFish => fishObject802,
        _ => Array.Find(fishObjectList2, fish => fish.id == id),
    };

    /// <summary>
    /// Searches the table alone, without the special cases for the gold fish in
    /// GetFishLoadPathFromID. A hit creates a new scene object, which nothing here keeps track of.
    /// </summary>
    public FishData? GetFishDataFromID(int id)
    {
        if (Array.Find(fishObjectList2, fish => fish.id == id) is not { } record)
            return null;
        return MakeFish(record, record.name);
    }

    /// <summary>Fills the one shared template; the next call overwrites it.</summary>
    public FishData? GetFishDataOriginal(int id)
    {
        if (GetFishLoadPathFromID(id) is not { } record)
            return null;
        record.CloneData(fishTemplet);
        return fishTemplet;
    }

    /// <summary>
    /// Looks for the record's own index first and falls back to the position in the table; null
    /// when neither fits.
    /// </summary>
    public RawFishData? GetFishDataFromIndex(int index) =>
        Array.Find(fishObjectList2, fish => fish.index == index) ?? fishObjectList2.ElementAtOrDefault(index);

    /// <summary>
    /// Indexes above 6 share record 6, so 9 reads the same as 6. Null for a negative index or a
    /// shorter table.
    /// </summary>
    public RawFishData? GetCatchItemDataFromIndex(int index) => catchItemDataList2.ElementAtOrDefault(Math.Min(index, 6));

    /// <summary>
    /// Not capped, unlike the item data: an index beyond the table gives null. Index 3 names its
    /// object "catchItem03".
    /// </summary>
    public FishData? GetCatchItemFromIndex(int index) =>
        catchItemList2.ElementAtOrDefault(index) is { } record ? MakeFish(record, $"catchItem{index:D2}") : null;

    /// <summary>
    /// Gives two entries in the order map1, map2, with an empty text where there is no map.
    /// </summary>
    public string[] GetFishAppearPlaces(RawFishData fishData)
    {
        var texts = Hub.m_SourceTextData;
        return [.. new[] { fishData.map1, fishData.map2 }.Select(map => map > 0 ? texts.Get_MapNameOrg(map) : "")];
    }

    /// <summary>
    /// False for an unknown id. A gold fish counts as living where its source fish does, since the
    /// maps were copied along.
    /// </summary>
    public bool IsFishInMap(int fishID, int mapID) => GetFishLoadPathFromID(fishID) is { } fish && (fish.map1 == mapID || fish.map2 == mapID);

    /// <summary>None for a map without any fish.</summary>
    public List<int>? GetMapFishList(int mapIndex) => mMapFishListDic.GetValueOrDefault(mapIndex.ToString())?.fishList;

    /// <summary>
    /// FindAll makes a new list, which a caller may change; GetMapFishList hands out the stored
    /// one, where a change would affect later lookups.
    /// </summary>
    public List<int>? GetMapFishListNormal(int mapIndex) => GetMapFishList(mapIndex)?.FindAll(id => !IsRareFish(id));
    public List<int>? GetMapFishListRare(int mapIndex) => GetMapFishList(mapIndex)?.FindAll(IsRareFish);

    /// <summary>Rare and boss fish.</summary>
    public static bool IsRareFish(int id) => FishRules.IsRare(id);

    /// <summary>What an angler tells of at home: it is celebrated a little more.</summary>
    public static bool IsPride(int id) => IsRareFish(id) || id is FishRules.GoldFish or FishRules.BigGoldFish or FishRules.Pearl or FishRules.TreasureBox;

    /// <summary>How a catch of that size grades, 0 (E) to 6 (SS).</summary>
    public static int GetGrade(float catchSize, float baseSize, int baseGrade) => Math.Clamp(baseGrade + (catchSize / baseSize) switch
    {
        < 0.45f => -2,
        < 0.8f => -1,
        < 1.15f => 0,
        < 1.5f => 1,
        _ => 2,
    }, 0, GradeCount - 1);

    /// <summary>
    /// Takes 0 to 6, the range to which GetGrade clamps; anything else throws. A base grade of 6
    /// caught at 1.6 times the base size would come to 8 and is held at 6.
    /// </summary>
    public static string getGradeSmallIconName(int grade) => GradeIcons[grade];

    /// <summary>
    /// The template may still carry the fish of the last GetFishDataOriginal call, so the record is
    /// written over the copy. The name goes to the scene object, not to the fish data.
    /// </summary>
    FishData MakeFish(RawFishData record, string name)
    {
        var copy = Objects.Copy(fishTemplet.Object);
        copy.Name = name;
        var fish = copy.Get<FishData>()!;
        record.CloneData(fish);
        return fish;
    }
}
