using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The gear that boxes and shops hold for a player.</summary>
public sealed class SuitableGear(GameTables tables, Road road)
{
    /// <summary>The newest first.</summary>
    public IReadOnlyList<GearRow> For(Account account, GearKind kind) => GearRoad.Open(
        [.. tables.Gear.Values.Where(gear => gear.Kind == kind)], gear => (gear.Index, gear.Rank), road.LastCleared(account), account.Level);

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
