using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// Which rods and lines boxes and shops hold for a player: as many as suit the stage that the road has led to.
/// Better ones would leave its fish no chance.
/// </summary>
public sealed class SuitableGear(GameTables tables, Road road)
{
    const int FromTheStart = 2;

    /// <summary>The newest first.</summary>
    public IEnumerable<GearRow> For(Account account, GearKind kind)
    {
        var all = tables.Gear.Values.Where(gear => gear.Kind == kind).ToList();
        var newest = FromTheStart + (int)((all.Count - FromTheStart) * road.Progress(account));
        return all.Where(gear => gear.Index <= newest && gear.Rank < account.Level).OrderByDescending(gear => gear.Index);
    }

    public bool Suits(Account account, int id) => For(account, tables.Gear[id].Kind).Any(gear => gear.Id == id);

    /// <summary>Those that coins can buy by now.</summary>
    public IEnumerable<GearRow> Lures(Account account) => OpenLures(account).Where(lure => !GearRules.IsForBucks(lure.Id));

    /// <summary>The newest of its kind, as gear packs hold it; lures that bucks buy are better than others.</summary>
    public GearRow Best(Account account, GearKind kind) => kind == GearKind.Lure
        ? OpenLures(account).OrderBy(lure => GearRules.IsForBucks(lure.Id)).ThenBy(lure => lure.Index).Last()
        : For(account, kind).First();

    IEnumerable<GearRow> OpenLures(Account account) =>
        tables.Gear.Values.Where(gear => gear.Kind == GearKind.Lure && gear.Rank <= road.LastCleared(account));
}
