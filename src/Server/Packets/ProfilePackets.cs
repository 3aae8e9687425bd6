/*
 * Logs players in and changes or deletes what belongs to their profile. Accounts live in two
 * stores, one for guests known by their machine and one for members of the games service, and
 * StoreOf picks the right one by the account's index. A login goes to one of them by its social
 * type; a guest may be announced to the service first and later be taken over into the member
 * store. Both ways end in Describe, which runs the upkeep and fills the reply.
 */
using System.Globalization;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Login, name, picture and the other things that make a player somebody.</summary>
public sealed class ProfilePackets(AccountStore store, GamesService games, NewAccounts newAccounts, Upkeep upkeep, GameClock clock) : IPackets
{
    public void Register(PacketTable packets)
    {
        packets.Open<Json_4022>(4022, AnnounceGuest, LogIn);
        packets.Ask(2001, _ => new Result_2001
        {
            data = { version = 1, WordList = [.. Nicknames.RefusedWords.Select(word => new Result_2001.Result_2001_InnerInner { word = word })] },
        });
        packets.Change<Json_2002>(2002, ChooseName);
        packets.Change<Json_2004>(2004, ShowProfile);
        packets.Change<Json_2082>(2082, ChoosePicture);
        // No reply is kept for somebody who has left.
        packets.Ask<Json_2095>(2095, Leave);
        packets.Change<Json_4007>(4007, TakeGifts);
    }

    /// <summary>Who has signed in and has no progress was stopped before the link: this profile's guest goes on as that player.</summary>
    void AnnounceGuest(Json_4022 request)
    {
        // A guest is announced only if the service knows the id, no member account exists for it
        // and this machine has a guest. Whether a takeover is settled is asked last, since that
        // needs the guest found just before.
        if (request.socialType != GamesService.LoginType || !games.Knows(request.userid) || games.Accounts.FindByDevice(request.userid) != null
            || GuestOf(request) is not { } guest || games.SettleTakeOver(guest))
            return;
        GamesService.Announce(guest, request.userid);
        store.Save(guest);
    }

    /// <summary>
    /// A request without a machine id has no guest, which a member's login accepts.
    /// </summary>
    Account? GuestOf(Json_4022 request) => request.idfa is { } device ? store.FindByDevice(device) : null;

    /// <summary>
    /// Looking up, taking over and creating a member run in one transaction of the member store. An
    /// existing account wins over a takeover, and a new one is created only when neither gives a
    /// player.
    /// </summary>
    Result_4020 LogInMember(string id, Account? guest) => games.Accounts.InTransaction(() =>
    {
        var player = games.Accounts.FindByDevice(id);
        // The guest must be bound for exactly this id; one that is bound elsewhere, or nowhere, is
        // left alone.
        if (player == null && guest?.MovesTo == id)
        {
            player = games.TakeOver(guest, id);
            // The guest belongs to the other store and has to be saved there separately.
            store.Save(guest);
        }
        var reply = Describe(player ?? newAccounts.Create(games.Accounts, id));
        // The guest's index is added only for an existing, still unplayed member with the same
        // link. The test against default keeps two accounts without a link from counting as a
        // pair. A member created just now doesn't qualify, because player is still null.
        if (player is { IsPlayed: false } && player.Link != default && player.Link == guest?.Link)
            reply.data.guestindex = guest.Index;
        return reply;
    });

    Result_4020 LogIn(Json_4022 request)
    {
        if (request.socialType == GamesService.LoginType)
        {
            Rule.Require(games.Knows(request.userid), "the games service doesn't know this player", Json_4022.UnknownPlayer);
            return LogInMember(request.userid, GuestOf(request));
        }
        // The pattern also refuses null. An id of 7 characters is too short, one of 8 passes.
        Rule.Require(request.idfa is { Length: >= 8 and <= 100 }, "the machine has no id");
        var guest = store.FindByDevice(request.idfa);
        // Once the takeover is settled the guest is deleted, and setting it to null makes the last
        // line create a fresh account for the same machine.
        if (guest != null && games.SettleTakeOver(guest))
        {
            store.Delete(guest);
            guest = null;
        }
        else if (guest is { MovesTo: not null })
        {
            // the link has failed; from now on the games service has nothing to do with this guest
            guest.MovesTo = null;
            store.Save(guest);
        }
        return Describe(guest ?? newAccounts.Create(store, request.idfa));
    }

    Result_4020 Describe(Account account)
    {
        // Upkeep comes first so that the reply shows the values it leaves behind.
        upkeep.Run(account);
        var items = account.Items;
        return new()
        {
            data =
            {
                userindex = account.Index, nickName = account.Nickname, nickChangeAble = account.NicknameIsTemporary ? 1 : 0,
                userLv = account.Level, userExp = account.Experience, nextExp = Levels.Needed(account.Level), totalExp = account.TotalExperience,
                SC = account.Coins, coin = account.Bucks, token = account.GotchaPoints, fPoint = account.FriendPoints,
                energy = account.Energy, energyTime = Energy.NextPoint(account), gauge = account.Gauge,
                vipUse = account.Membership.IsOn(clock.Now) ? 1 : 0, vipEndTime = account.Membership.End, vipFreeEndTime = account.Membership.FreeEnd,
                remainDay = account.Membership.DaysLeft(clock.Now), vipMax = account.Membership.Days, chargeCount = account.BucksPurchases,
                message = account.TakesGifts ? 1 : 0, profileShowFlag = account.ProfileIsPublic ? 1 : 0,
                profileURL = account.Avatar.ToString(),
                item408 = items[0], item409 = items[1], item410 = items[2], item411 = items[3], item412 = items[4], item413 = items[5],
                item414 = items[6], item415 = items[7], item416 = items[8], item417 = items[9], item418 = items[10],
            },
        };
    }

    Result_2002 ChooseName(Account account, Json_2002 request)
    {
        var name = request.nickName;
        Rule.Require(Nicknames.IsProper(name), "the name is not allowed");
        // Keeping the present name skips the search for duplicates, which would find the player's
        // own account. That way a temporary name can be confirmed as it is. Any other name must be
        // free among both the accounts of the player's store and the simulated players.
        Rule.Require(name == account.Nickname || (StoreOf(account).IsNicknameFree(name!) && !SimulatedPlayer.IsNameTaken(name!)), "the name is taken", Json_2002.NameTaken);
        account.Nickname = name!;
        account.NicknameIsTemporary = false;
        return new() { data = { nickName = name! } };
    }

    static Result_2004 ShowProfile(Account account, Json_2004 request)
    {
        account.ProfileIsPublic = request.agreeFlag == 1;
        return new() { data = { nickName = account.Nickname, make_nick = account.NicknameIsTemporary ? 0 : 1 } };
    }

    static Result_Code ChoosePicture(Account account, Json_2082 request)
    {
        // NumberStyles.None takes digits only, so "-1", "+3" and " 3" fail, as does a number too
        // large for an int. The result can't be negative, and the upper bound is the only one left
        // to test.
        var isNumber = int.TryParse(request.profileNum, NumberStyles.None, null, out var avatar);
        Rule.Require(isNumber && avatar < PeopleRules.Pictures, "there is no such picture");
        account.Avatar = avatar;
        return new();
    }

    static Result_Code TakeGifts(Account account, Json_4007 request)
    {
        account.TakesGifts = request.msg == 1;
        return new();
    }

    Result_Code Leave(Account account, Json_2095 request)
    {
        // A member is also struck from the service's list, where Device serves as the key: in the
        // member store it holds the service's id instead of a machine's.
        StoreOf(account).Delete(account);
        if (GamesService.Holds(account.Index))
            games.Members.Remove(account.Device);
        return new();
    }

    /// <summary>
    /// Use this wherever an account is searched for or deleted, since the index alone tells which
    /// store owns it.
    /// </summary>
    AccountStore StoreOf(Account account) => GamesService.Holds(account.Index) ? games.Accounts : store;
}
