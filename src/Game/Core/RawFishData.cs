/*
 * Holds one row of the species table, filled by three readers that take their cells by fixed
 * position, so the order of the columns matters. Read takes a whole fish, while ReadItemStats and
 * ReadItem take only some cells and leave the other fields at their defaults. As the record is
 * shared, CloneData copies values into another object, which can then change without touching this
 * one.
 */
using System.Numerics;

namespace Ostrelle.Game;

/// <summary>A species as its table says. Everybody holds the same record.</summary>
public sealed class RawFishData
{
    public int id;

    /// <summary>From 0; the place of its best size in the player's records.</summary>
    public int index;

    /// <summary>Base grade, 0 (E) to 6 (SS).</summary>
    public int level;
    public float str, ccStr, hp;

    /// <summary>The reference weight in kilograms, and coins for each.</summary>
    public float baseSize, priceRatio;
    public float recover, speed, guard;
    public float scale = 0.4f;
    public string prefabPath = "";
    public string name = "";
    public Vector3 preViewRotation, preViewScale;
    public Vector3 fishAlbumPosition, fishAlbumRotation, fishAlbumScale;
    public int dailyRType, dailyRVaule;
    public int map1, map2;

    /// <summary>
    /// Not in the table: it is 0 until set, and both CloneData methods carry it along.
    /// </summary>
    public float Size { get; set; }
    public float Power { get; set; }
    /// <summary>
    /// Looked up by id in the texts, whereas name comes from the table and, for a fish, from the
    /// same cell as prefabPath.
    /// </summary>
    public string Fishname => Texts.getFishName(id);

    /// <summary>
    /// Needs cells 0 to 30; a shorter row throws, which makes TableRow.ReadAll give up a downloaded
    /// table for the packaged one. Cell 0 counts from 1, so a 1 there becomes index 0. Each vector
    /// takes three cells, hence the steps 12, 15, 18, 21 and 24.
    /// </summary>
    public static RawFishData Read(TableRow row) => new()
    {
        id = row.Id,
        index = row.Int(0) - 1,
        level = row.Int(1),
        str = row.Float(2),
        ccStr = row.Float(3),
        hp = row.Float(4),
        baseSize = row.Float(5),
        priceRatio = row.Float(6),
        recover = row.Float(7),
        speed = row.Float(8),
        guard = row.Float(9),
        scale = row.Float(10),
        name = row.Text(11),
        prefabPath = row.Text(11),
        preViewRotation = row.getListDataPos(12),
        preViewScale = row.getListDataPos(15),
        fishAlbumPosition = row.getListDataPos(18),
        fishAlbumRotation = row.getListDataPos(21),
        fishAlbumScale = row.getListDataPos(24),
        dailyRType = row.Int(27),
        dailyRVaule = row.Int(28),
        map1 = row.Int(29),
        map2 = row.Int(30),
    };

    /// <summary>
    /// Takes cell 0 as the index unchanged, without the 1 that Read subtracts. Name and prefabPath
    /// stay empty.
    /// </summary>
    public static RawFishData ReadItemStats(TableRow row) => new()
    {
        id = row.Id, index = row.Int(0), level = row.Int(1), str = row.Float(2), ccStr = row.Float(3), hp = row.Float(4), scale = row.Float(10),
    };

    public static RawFishData ReadItem(TableRow row) => new()
    {
        id = row.Id, index = row.Int(0), scale = row.Float(10), name = row.Text(11), prefabPath = "prefabs/CatchItem_prefab/" + row.Text(11),
    };

    /// <summary>
    /// Leaves out name, Power and the preview and album vectors.
    /// </summary>
    public void CloneData(FishData clone)
    {
        (clone.id, clone.index, clone.level) = (id, index, level);
        (clone.str, clone.ccStr, clone.hp) = (str, ccStr, hp);
        (clone.baseSize, clone.priceRatio) = (baseSize, priceRatio);
        (clone.recover, clone.speed, clone.guard, clone.scale) = (recover, speed, guard, scale);
        (clone.prefabPath, clone.Size) = (prefabPath, Size);
        (clone.dailyRType, clone.dailyRValue, clone.map1, clone.map2) = (dailyRType, dailyRVaule, map1, map2);
    }

    /// <summary>
    /// Copies the album vectors too, but not name, Power or the preview ones. A new field has to be
    /// added by hand, or the target keeps its old value.
    /// </summary>
    public void CloneData(RawFishData clone)
    {
        (clone.id, clone.index, clone.level) = (id, index, level);
        (clone.str, clone.ccStr, clone.hp) = (str, ccStr, hp);
        (clone.baseSize, clone.priceRatio) = (baseSize, priceRatio);
        (clone.recover, clone.speed, clone.guard, clone.scale) = (recover, speed, guard, scale);
        (clone.prefabPath, clone.Size) = (prefabPath, Size);
        (clone.dailyRType, clone.dailyRVaule, clone.map1, clone.map2) = (dailyRType, dailyRVaule, map1, map2);
        (clone.fishAlbumPosition, clone.fishAlbumRotation, clone.fishAlbumScale) = (fishAlbumPosition, fishAlbumRotation, fishAlbumScale);
    }
}
