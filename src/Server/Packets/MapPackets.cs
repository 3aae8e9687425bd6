/*
 * Tells the player which waters are open and opens a closed one for bucks. Both replies build
 * their list from the road's current answer, so a purchase is added to the account before its
 * reply is made.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The waters: the road opens them one after the other, and bucks open any of them before.</summary>
public sealed class MapPackets(Road road) : IPackets
{
    public void Register(PacketTable packets)
    {
        packets.Ask(5017, account => new Result_5017 { data = { map_list = List(account) } });
        packets.Change<Json_5018>(5018, Open);
    }

    Result_5018 Open(Account account, Json_5018 request)
    {
        // A water that is unknown or open already is refused before any bucks are spent.
        Rule.Require(Road.Maps.Contains(request.mapIndex) && !road.IsMapOpen(account, request.mapIndex), $"water {request.mapIndex} is not for sale");
        account.PayBucks(RoadRules.BucksToOpen(request.mapIndex));
        account.BoughtMaps.Add(request.mapIndex);
        return new() { data = { bucks = account.Bucks, map_list = List(account) } };
    }

    List<Result_5017.Result_5017_Inner_Inner> List(Account account) =>
        [.. Road.Maps.Select(map => new Result_5017.Result_5017_Inner_Inner { mapIndex = map, opened = road.IsMapOpen(account, map) ? 1 : 0 })];
}
