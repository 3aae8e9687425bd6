using System.Numerics;

namespace Ostrelle.Game;

/// <summary>A lure of the catalogue, and how many the player holds. Fishing uses them up.</summary>
public sealed class LureData : IStocked
{
    public int id, index, rangeIndex;

    /// <summary>The main quest that opens it.</summary>
    public int rank = -1;
    public int limitBuy, coins, bucks, sales;

    /// <summary>The fish grade it is made for.</summary>
    public int mainTarget;
    public float targetPercent;
    public int powerPlus, tensionPlus;
    public float flickActionPlus, flickTimePlus, reelPerfPlus, expGetPlus;

    /// <summary>Rising percentages by grade, E to SS in places 3 to 9.</summary>
    public int[] targetPercentNew = new int[10];
    public string description = "";
    public string abPrefabPath = "";
    public Vector3 lPosition;
    public float lScale, lRotation;
    public long longIndex;
    int IStocked.Id => id;
    public int Quantity { get; set; } = 1;
    public bool IsNewItem { get; set; }
    public bool IsOwned => longIndex > 0;

    public string LureName_lang => Texts.GetLureName(id);
    public int LureGrade => GearData.Grade(Texts.GetLureGrade(id));
    public int LureGradeStar => GearData.Stars(Texts.GetLureGradeStar(id));

    public static LureData Read(TableRow row) => new()
    {
        id = row.Id, index = row.Int(0), rank = row.Int(1), limitBuy = row.Int(2), coins = row.Int(3), bucks = row.Int(4),
        mainTarget = row.Int(5), targetPercent = row.Float(6), powerPlus = row.Int(7), tensionPlus = row.Int(8),
        flickActionPlus = row.Float(9), flickTimePlus = row.Float(10), reelPerfPlus = row.Float(11), expGetPlus = row.Float(12),
        abPrefabPath = row.Text(13), targetPercentNew = [.. Enumerable.Range(14, 10).Select(row.Int)], description = row.Text(24),
        lPosition = row.getListDataPos(25), lRotation = row.Float(28), lScale = row.Float(29), Quantity = 0,
    };
}
