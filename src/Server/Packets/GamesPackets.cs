/*
 * Answers for the games service: members sign in with name and password, a guest's progress moves
 * to a member, and marks are kept and ranked. SignIn works without an account and reaches the
 * member list through the transaction queue. Linking takes two steps: BeginLink checks and
 * announces the move, and Link carries it out only if the guest still waits for the same id. The
 * calls for marks first pass through Member, which turns guests away and gives the id under which
 * the marks are kept.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>The games service's counter: signing in, linking a guest's progress, achievements and the leaderboard.</summary>
public sealed class GamesPackets(GamesService games, TransactionQueue queue) : IPackets
{
    const int LongestMark = 30, LongestPassword = 64;

    public void Register(PacketTable packets)
    {
        packets.OpenSlow<Json_4101>(4101, SignIn);
        packets.Change<Json_4024>(4024, BeginLink, Link);
        packets.Change<Json_4102>(4102, Mark);
        packets.Ask(4103, ShowMarks);
        packets.Ask<Json_4104>(4104, ShowBoard);
    }

    Result_4101 SignIn(Json_4101 request)
    {
        // The pattern also refuses a missing name or password, as null has no length to match.
        Rule.Require(request.name is { Length: >= PeopleRules.ShortestLogin and <= PeopleRules.LongestLogin }, "the name has no proper length");
        Rule.Require(request.password is { Length: >= PeopleRules.ShortestPassword and <= LongestPassword }, "the password has no proper length");
        return new() { data = { id = request.isNew == 1 ? Join(request.name, request.password) : Find(request.name, request.password) } };
    }

    string Join(string name, string password)
    {
        // The password is worked on before the queue is entered, so that other transactions need
        // not wait for it. Find likewise compares it after its queued step.
        var kept = Password.Of(password);
        return Rule.Find(queue.Do(() => games.Members.Add(name, kept)), "the name is taken", Json_4101.NameTaken);
    }

    string Find(string name, string password)
    {
        var member = queue.Do(() => games.Members.Find(name));
        // An unknown name gives null here, which is not true, so it gets the same answer as a
        // wrong password. Past this line member has a value.
        Rule.Require(member?.Password.Is(password) == true, "name or password is wrong", Json_4101.WrongPassword);
        return member.Value.Id;
    }

    Result_JsonBase BeginLink(Account guest, Json_4024 request)
    {
        Rule.Require(!GamesService.Holds(guest.Index), "the player is no guest");
        Rule.Require(games.Knows(request.userid), "the games service doesn't know this player");
        GamesService.Announce(guest, request.userid);
        return new();
    }

    /// <summary>The guest's progress goes on with the service, unless that account has progress of its own.</summary>
    Result_4024 Link(Account guest, Json_4024 request)
    {
        var id = request.userid;
        // Without the null check a request without an id would match a guest who has no move
        // pending, since both would be null.
        Rule.Require(id != null && guest.MovesTo == id, "this link has ended");
        // Cleared before the outcome is known, so one announcement serves for one attempt, also
        // when the answer is HasProgress.
        guest.MovesTo = null;
        // The look for existing progress and the takeover share a transaction, so no account can
        // appear under this id between the two.
        return games.Accounts.InTransaction(() =>
        {
            if (games.Accounts.FindByDevice(id) != null)
                return new Result_4024 { ret = Json_4024.HasProgress };
            var player = games.TakeOver(guest, id);
            return new Result_4024 { data = { userindex = player.Index, nickName = player.Nickname, nickChangeAble = player.NicknameIsTemporary ? 1 : 0 } };
        });
    }

    Result_Code Mark(Account account, Json_4102 request)
    {
        // A missing request or mark fails the pattern too. Values start at 1, so a mark can't be
        // lowered by adding to it.
        Rule.Require(request is { mark.Length: > 0 and <= LongestMark, value: > 0 }, "this is no mark");
        games.Members.Mark(Member(account), request.mark, request.value, adds: request.adds == 1);
        return new();
    }

    Result_4103 ShowMarks(Account account) => new()
    {
        data = { marks = [.. games.Members.MarksOf(Member(account)).Select(static mark => new Result_4103.Mark { name = mark.Name, value = mark.Value })] },
    };

    /// <summary>The players of this machine among the simulated ones.</summary>
    Result_4104 ShowBoard(Account account, Json_4104 request)
    {
        // Called for its check alone: a guest is refused before the board is read.
        Member(account);
        // Members without an account here are dropped by OfType. The score is cut to what an int
        // holds: 3,000,000,000 becomes 2,147,483,647, where a bare cast would turn it negative.
        var players = games.Members.Board(request.mark ?? "")
            .Select(row => games.Accounts.FindByDevice(row.Id) is { } player ? Standing.Of(player, (int)Math.Min(row.Value, int.MaxValue)) : null)
            .OfType<Standing>();
        // Simulated players have no marks, so their experience stands in as the score on whatever
        // board is asked for.
        var others = SimulatedPlayer.All.Select(static player => Standing.Of(player, player.Experience));
        return new()
        {
            data =
            {
                list = [.. new Ranking(players.Concat(others)).Rows.Select(static (row, place) => new ChampsRankData
                {
                    ranking = place + 1, uIndex = row.Index, nickName = row.Name, userLv = row.Level, profileURL = row.Picture, score = row.Score,
                })],
            },
        };
    }

    static string Member(Account account)
    {
        // For a member the device id is the id with the service, which is why it can be returned
        // as the key for marks.
        Rule.Require(GamesService.Holds(account.Index), "a guest has not signed in");
        return account.Device;
    }
}
