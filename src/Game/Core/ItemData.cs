/*
 * Reads one row of the item table into a consumable whose quantity the inventory then changes.
 */
namespace Ostrelle.Game;

/// <summary>A consumable of the catalogue, and how many the player holds.</summary>
public sealed class ItemData : IStocked
{
    public int id, index, coins, bucks;
    public string itemname = "", prefabName = "", prefabPath = "";
    int IStocked.Id => id;
    public int Quantity { get; set; } = 1;
    public int Sales { get; set; }

    public static ItemData Read(TableRow row)
    {
        // The word null in column 5 means no model, and leaves both name and path empty instead of
        // a path ending in that word.
        var model = row.Text(5) is "null" ? "" : row.Text(5);
        return new()
        {
            id = row.Id, index = row.Int(0), itemname = row.Text(1), coins = row.Int(2), bucks = row.Int(3), Quantity = row.Int(4),
            prefabName = model, prefabPath = model.Length == 0 ? "" : "prefabs/Item_prefab/" + model,
        };
    }
}
