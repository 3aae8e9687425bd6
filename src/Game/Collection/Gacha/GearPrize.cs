using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Gear that has just become the player's: how it looks, and how it brings the next upgrade nearer.</summary>
/// <param name="Before">Spare copies until now.</param>
/// <param name="Needed">Spare copies for the next upgrade; 0 where there is none.</param>
public sealed record GearPrize(int Id, string Model, string Name, int Stars, bool IsNew, int Before, int Now, int Needed)
{
    public bool HasSpares => Id < GearRules.FirstLure;
    public string Spares => Needed > 0 ? $"{Now} / {Needed}" : $"{Now}";

    public static bool IsGear(int id) => id < GearRules.EndOfLures;

    /// <summary>Puts it with the player's gear.</summary>
    /// <param name="row">The server's row.</param>
    public static GearPrize Take(int id, long row, int count)
    {
        var gear = Player.Instance.inventory;
        if (id >= GearRules.FirstLure)
        {
            var lure = gear.GetLureDataFromID(id)!;
            var isNewLure = !lure.IsOwned;
            gear.AddLureByID(id, row, count);
            return new(id, lure.abPrefabPath, lure.LureName_lang, lure.LureGrade, isNewLure, 0, 0, 0);
        }
        GearData piece = id < GearRules.FirstLine ? gear.GetRodDataFromID(id)! : gear.GetLineDataFromID(id)!;
        var (isNew, before) = (!piece.IsOwned, piece.curCount);
        var (name, stars) = piece is RodData rod ? (rod.RodName_lang, rod.RodGrade) : (((LineData)piece).LineName_lang, ((LineData)piece).LineGrade);
        if (piece is RodData)
            gear.AddRodByID(id, row, count);
        else
            gear.AddLineByID(id, row, count);
        return new(id, piece.abPrefabPath, name, stars, isNew, before, piece.curCount, piece.IsFullyUpgraded ? 0 : GearData.GetNextCount(piece.upgradeLevel));
    }

    /// <summary>Of the way to the next upgrade.</summary>
    public float Share(int copies) => Needed == 0 ? 0 : MathF.Min((float)copies / Needed, 1);
}
