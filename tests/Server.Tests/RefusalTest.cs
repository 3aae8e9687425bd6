/*
 * Sends a fresh server requests and bodies that it must refuse and checks that the player's
 * account stays as it was. Refusals show in three ways, though not every test looks at all of
 * them: the code isn't 1, the log holds a single line that begins with "refused: ", and State or
 * the balance is the same as before. The constructor logs in the client that the tests start with.
 */
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public sealed class RefusalTest : IDisposable
{
    readonly TestServer server = new();
    readonly TestClient client;

    public RefusalTest()
    {
        client = server.Client;
        client.LogIn();
    }

    public void Dispose() => server.Dispose();

    /// <summary>Nothing of this may be granted to a new player.</summary>
    static readonly (string Why, int Packet, ShortHeader Request)[] Requests =
    [
        ("a negative count would pay", 5014, new Json_5004 { type = 2, rID = 301, bcount = -1 }),
        ("the price is beyond any number", 5014, new Json_5004 { type = 2, rID = 301, bcount = int.MaxValue }),
        ("too few coins", 5014, new Json_5004 { type = 2, rID = 301, bcount = 100 }),
        ("no such gear", 5014, new Json_5004 { type = 0, rID = 199, bcount = 1 }),
        ("a rod is no lure", 5014, new Json_5004 { type = 2, rID = 102, bcount = 1 }),
        ("bucks gear for coins", 5014, new Json_5004 { type = 3, rID = 801, btype = 0, bcount = 1 }),
        ("locked until later on the road", 5014, new Json_5004 { type = 2, rID = 305, bcount = 1 }),
        ("a negative sale", 5020, new Json_5020 { type = 2, rID = 301, scount = -50 }),
        ("more than owned", 5020, new Json_5020 { type = 2, rID = 301, scount = 150 }),
        ("no whole lot", 5020, new Json_5020 { type = 2, rID = 301, scount = 1 }),
        ("in use", 5020, new Json_5020 { type = 0, rID = 101, scount = 1 }),
        ("not owned", 5020, new Json_5020 { type = 0, rID = 102, scount = 1 }),
        ("not owned", 5003, new Json_5003 { type = 0, rIndex = 99 }),
        ("a line is no rod", 5003, new Json_5003 { type = 0, rIndex = 2 }),
        ("no such kind", 5003, new Json_5003 { type = 7, rIndex = 1 }),
        ("not owned", 5000, new Json_5000 { type = 0, id = 102 }),
        ("no spare copy", 5001, new Json_5001 { type = 0, id = 101, utype = 2 }),
        ("a negative pack", 5006, new Json_5006 { type = 2, shopindex = 1000700, bcount = -5 }),
        ("coins by way of another price", 5006, new Json_5006 { type = 0, shopindex = 1000700, bcount = 1 }),
        ("not sold", 5006, new Json_5006 { type = 2, shopindex = 1002000, bcount = 1 }),
        ("no such water", 6003, new Json_6003 { fishing_type = 9 }),
        ("nothing was caught", 6023, new Json_6023 { fishid = 1, fishwe = 0.8f }),
        ("nothing is in hand", 6005, new Json_6005 { fishid = "1", getSC = 1000000 }),
        ("an item not owned", 6013, new Json_6013 { useItem = 415 }),
        ("no such item", 6013, new Json_6013 { useItem = -1 }),
        ("no catch to count", 6020, new Json_6020 { qID = 1002, qCount = 1 }),
        ("goal not reached", 6020, new Json_6020 { qID = 1001, qCount = 99, qEnd = 1 }),
        ("mission not done", 6020, new Json_6020 { qID = 20007, qCount = 7, qEnd = 1 }),
        ("too few stars", 6026, new Json_6026 { qID = 1 }),
        ("too few species", 4018, new Json_4018 { qIndex = 10101 }),
        ("never caught", 4016, new Json_4016 { fid = 1 }),
        ("no such lesson", 4014, new Json_4014 { helpNum = 0 }),
        ("no such mail", 4025, new Json_4011 { mailIndex = 1 }),
        ("no such picture", 2082, new Json_2082 { profileNum = "-1" }),
        ("too short a name", 2002, new Json_2002 { nickName = "x" }),
        ("a script as a name", 2002, new Json_2002 { nickName = "<b>x</b>" }),
        ("no such packet", 9999, new GameJsonDataHeader()),
    ];

    [Fact]
    public void Requests_against_the_rules_change_nothing()
    {
        // Taken once before and once after the whole table, while code and log are checked for
        // each request.
        var before = State();
        foreach (var (why, packet, request) in Requests)
        {
            // Emptied before each request, so that Single finds the line of this request and no
            // older one.
            server.Log.Clear();
            Assert.True(client.Code(packet, request) != 1, $"{packet} was granted: {why}");
            Assert.StartsWith($"refused: packet {packet}", Assert.Single(server.Log));
        }
        Assert.Equal(before, State());
    }

    [Fact]
    public void A_catch_is_paid_once_and_only_as_it_can_be()
    {
        // The fish in hand must outlast the false reports: after another species, two impossible
        // weights and a grade of 99, the fifth report is still paid.
        client.Cast();
        client.Land(fish: 1);
        foreach (var report in new Json_6023[]
        {
            new() { fishid = 2, fishwe = 1.2f },
            new() { fishid = 1, fishwe = 80 },
            new() { fishid = 1, fishwe = float.MaxValue },
            new() { fishid = 1, fishwe = 0.8f, fishGrade = 99 },
        })
            Assert.NotEqual(1, client.Code(6023, report));

        // Names the right fish but asks for 9999 of everything. The server pays by its own
        // reckoning: experience stands at 10 afterwards, and the first item at 3 although 99 were
        // claimed.
        var greedy = new Json_6023 { fishid = 1, fishwe = 0.8f, getSC = 9999, getBucks = 9999, getRing = 9999, gExp = 9999, getItems = [99, 99, 99, 0, 0, 0, 0, 0, 0] };
        var paid = client.Ask<Result_6023>(6023, greedy).data;
        Assert.Equal((2000, 51, 0, 10, 3), (paid.SC, paid.bucks, paid.myRing, paid.tExp, paid.itemAmount[0]));
        Assert.NotEqual(1, client.Code(6023, greedy));

        // The sale adds 32 to the 2000 coins. With that the fish is gone, so selling it again is
        // refused.
        Assert.Equal(2032, client.Sell(1));
        Assert.NotEqual(1, client.Code(6005, new Json_6005 { fishid = "1" }));
    }

    [Fact]
    public void A_repeated_body_gets_the_same_answer_and_costs_nothing_more()
    {
        // Signed once, so both posts have the same bytes and the second can be known as a repeat.
        var body = client.Sign(new Json_5004 { type = 2, rID = 301, bcount = 1 });
        var first = client.Post(5014, body);
        Assert.Equal(first, client.Post(5014, body));
        Assert.Equal(1500, client.Balance().gold);
    }

    [Fact]
    public void Nobody_acts_for_another_player()
    {
        var thief = new TestClient(client.Ports, server.Key);
        thief.LogIn();
        // It has logged in as itself, so it has an account of its own, and now puts the other
        // player's Index into its requests.
        thief.Index = client.Index;
        Assert.NotEqual(1, thief.Code(4000));
        Assert.NotEqual(1, thief.Code(2095, new Json_2095 { playerId = "0" }));
        Assert.Equal(50, client.Balance().energy);
    }

    [Fact]
    public void Bodies_that_no_client_writes_are_refused_in_one_line_each()
    {
        // A valid body to cut from. Without 24 characters its base64 still consists of whole
        // groups of four, without 5 it doesn't, so the two are broken in different ways.
        var good = client.Sign(new Json_4000());
        // The first cipher has the server's key, so its bodies can be decrypted and are refused
        // for their content; the second has a new key that the server doesn't know.
        var (own, strange) = (new Cipher(server.Key), new Cipher(Cipher.NewKey()));
        byte[][] bodies =
        [
            [], good[..^5], good[..^24], [.. "not base64!"u8], new byte[5_000_000],
            strange.AESEncrypt256("{}"u8), own.AESEncrypt256("[1,2"u8), own.AESEncrypt256("null"u8),
        ];
        foreach (var body in bodies)
        {
            server.Log.Clear();
            // Even a body that can't be read gets an answer with a code.
            Assert.NotEqual(1, Json.Read<Result_JsonBase>(client.Post(4000, body)).ret);
            Assert.StartsWith("refused: ", Assert.Single(server.Log));
        }
        Assert.Equal(50, client.Balance().energy);
    }

    /// <summary>
    /// Joins the raw answers of eight requests into one text to compare. A request fits here only
    /// if it changes nothing itself and answers the same while the account stays the same.
    /// </summary>
    string State() => string.Concat(new[] { 4000, 5002, 4010, 4013, 6002, 6012, 6019, 6025 }.Select(packet => client.Send(packet, new GameJsonDataHeader())));
}
