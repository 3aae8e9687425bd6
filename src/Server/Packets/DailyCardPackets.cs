/*
 * Keeps a card of three species that the player's game proposes. Draw stores a new card, after
 * paying for a complete one if the request says so; Check marks a species as caught, and EndDay
 * decides whether the card lives on. An empty Fish list stands for no card, and Draw fills it with
 * exactly three, which Check relies on.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The daily card. The player's game draws its fish; the server knows which were caught and what that pays.</summary>
public sealed class DailyCardPackets(GameTables tables, GameClock clock) : IPackets, ICatchUp
{
    public void Register(PacketTable packets)
    {
        packets.Change<Json_6022>(6022, Check);
        packets.Change<Json_6021>(6021, Draw);
    }

    /// <summary>A full card waits for its claim, and one whose hour still runs can be filled.</summary>
    public void EndDay(Account account)
    {
        var card = account.DailyCard;
        if (card.CanBeClaimed || card.ResetTime > clock.Now)
            card.CompletionsLeft = DailyCardRules.CardsADay;
        else
            account.DailyCard = new();
    }

    /// <summary>
    /// Marks a catch only if the trip bears it out: a line is cast, or the landed fish, or failing
    /// that the one in hand, is of this species. Otherwise nothing changes and the answer shows the
    /// card as it stands.
    /// </summary>
    Result_6022 Check(Account account, Json_6022 request)
    {
        var card = account.DailyCard;
        if (card.Fish.Count == 0)
            return new() { ret = Json_6022.NoCardToday };

        // A fish that is already marked is not found again, so a second catch of its species
        // leaves the first grade in place.
        var caught = card.Fish.Find(fish => fish.Id == request.fid && !fish.IsCaught);
        // the fight's own report may still be on its way
        if (caught != null && (account.Trip.IsCast || (account.Trip.Landed ?? account.Trip.InHand)?.Fish == caught.Id))
            (caught.IsCaught, caught.Grade) = (true, Math.Clamp(request.f_grade, 0, 6));

        var (first, second, third) = (card.Fish[0], card.Fish[1], card.Fish[2]);
        return new()
        {
            data =
            {
                album_list =
                [
                    new()
                    {
                        f_id1 = first.Id, f_count1 = first.IsCaught ? 1 : 0, f_grade1 = first.Grade,
                        f_id2 = second.Id, f_count2 = second.IsCaught ? 1 : 0, f_grade2 = second.Grade,
                        f_id3 = third.Id, f_count3 = third.IsCaught ? 1 : 0, f_grade3 = third.Grade,
                        resetTimer = card.ResetTime, endDay = account.Day, endCount = card.CompletionsLeft,
                    },
                ],
            },
        };
    }

    Result_6021 Draw(Account account, Json_6021 request)
    {
        int[] ids = [request.fid1, request.fid2, request.fid3];
        // Both conditions guard what follows: three different ids fill the three places, and each
        // can be looked up in the table for its grade.
        Rule.Require(ids.Distinct().Count() == 3 && ids.All(tables.Fish.ContainsKey), "a card needs three species");

        var card = account.DailyCard;
        // Payment has to come before the new fish are stored, as it reads the grades of the old
        // ones. Without a card the draw is free and sets the day's allowance. Replacing an
        // unfinished card costs bucks unless its remaining time makes the renewal free.
        if (request.complete == 1)
            PayCompletion(account, card);
        else if (card.Fish.Count == 0)
            card.CompletionsLeft = DailyCardRules.CardsADay;
        else if (!DailyCardRules.IsRenewalFree(card.ResetTime - clock.Now))
        {
            Rule.Require(card.CompletionsLeft > 0, "no other card pays today");
            account.PayBucks(DailyCardRules.RenewalBucks);
        }

        // The grade from the table is only a start; Check replaces it with that of the real catch.
        card.Fish = [.. ids.Select(id => new CardFish { Id = id, Grade = tables.Fish[id].Grade })];
        card.ResetTime = clock.In(DailyCardRules.Life);
        return new()
        {
            data =
            {
                token = account.GotchaPoints, SC = account.Coins, resetTime = card.ResetTime, remainComCount = card.CompletionsLeft,
                f_catch1 = IsKnown(0), f_catch2 = IsKnown(1), f_catch3 = IsKnown(2),
            },
        };

        int IsKnown(int place) => account.Album.ContainsKey(ids[place]) ? 1 : 0;
    }

    static void PayCompletion(Account account, DailyCard card)
    {
        Rule.Require(card.CanBeClaimed, "the card is not complete, or was the last for today");
        card.CompletionsLeft--;
        // Counted before the list is emptied, since the points depend on the grades of the caught
        // fish.
        account.GotchaPoints += DailyCardRules.PointsFor(card.Fish.Select(fish => fish.Grade));
        card.Fish = [];
    }
}
