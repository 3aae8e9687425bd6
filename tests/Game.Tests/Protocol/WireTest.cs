/*
 * Pins down what goes over the wire: how texts and replies are written as JSON, how tolerantly
 * replies are read, how bodies are encrypted and which port serves which packet. The tests call
 * the protocol classes directly and need neither a server nor the game loop. Most compare with
 * exact text, so a change in key order, escaping or the handling of empty fields shows up here.
 */
using System.Globalization;
using System.Security.Cryptography;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

public class WireTest
{
    [Theory]
    [InlineData("a\"b\\c", """a\"b\\c""")]
    [InlineData("\n\r\t\f\b", """\n\r\t\f\b""")]
    [InlineData("/<>&'+`~ ", "/<>&'+`~ ")]
    [InlineData("\u0001\u007f한Œ", """\u0001\u007F\uD55C\u0152""")]
    [InlineData("😀", """\uD83D\uDE00""")]
    public void Texts_travel_as_ascii(string text, string escaped)
    {
        // Json_2082 writes profileNum before the header, so the escaped text stands at the very
        // start of the JSON.
        var json = Json.Write(new Json_2082 { profileNum = text });

        // Expected are upper-case hex digits, and for a character beyond 16 bits two escapes, one
        // per surrogate. Slashes and angle brackets stay as they are.
        Assert.StartsWith($$"""{"profileNum":"{{escaped}}","comm":null,""", json);
        Assert.Equal(text, Json.Read<Json_2082>(json).profileNum);
    }

    /// <summary>
    /// .NET leaves this property null until it is set, so the test shows that the protocol's
    /// start-up has set it. Otherwise 1.25 could be written as 1,25 on some machines.
    /// </summary>
    [Fact]
    public void Numbers_are_written_in_one_way_whatever_the_machine() =>
        Assert.Equal(CultureInfo.InvariantCulture, CultureInfo.DefaultThreadCurrentCulture);

    /// <summary>
    /// Unset fields inside data are left out, but data itself stays, even if empty. A list becomes
    /// an object with the keys "0", "1" and so on, where a null entry gives {}. The getCount set on
    /// the reply itself is written inside data.
    /// </summary>
    [Fact]
    public void Replies_start_with_the_code_and_always_have_data()
    {
        Assert.Equal("""{"ret":1,"error":0,"data":{}}""", Json.Write(new Result_Code { ret = 1 }));
        Assert.Equal("""{"ret":1,"error":0,"data":{"SC":5,"coin":7}}""", Json.Write(new Result_5000 { ret = 1, data = { SC = 5, coin = 7 } }));
        Assert.Equal("""{"ret":0,"error":0,"data":{"0":{"fishid":3,"fishrecord":"1.25"},"1":{}}}""",
            Json.Write(new Result_6002 { GetData = [new() { fishid = 3, fishrecord = "1.25" }, null!] }));
        Assert.Equal("""{"ret":1,"error":0,"data":{"getCount":2}}""", Json.Write(new Result_3005 { ret = 1, getCount = 2 }));
    }

    [Fact]
    public void Readers_forgive_foreign_and_missing_keys_and_kinds()
    {
        var reply = """{"ret":"1","data":{"0":{"fuserIndex":9,"requestFriend":1,"color":[1]},"1":{"friendid":"12"}}}""";

        var friends = Json.Read<Result_3002>(reply);
        // Here "1" is read as a number and 1 as true, fuserIndex fills userIndex, friendid fills
        // fuserid, and the unknown color is skipped. A missing fuserid reads as "0".
        Assert.Equal((1, 9, true, "0", "12"),
            (friends.ret, friends.GetData[0].userIndex, friends.GetData[0].requestFriend, friends.GetData[0].fuserid, friends.GetData[1].fuserid));

        var tree = JsonTree.Parse(reply);
        Assert.Equal((1, "9", 12L), (tree.Int("ret"), tree.GetProperty("data").Rows().First().Text("fuserIndex"),
            tree.GetProperty("data").Rows().Last().Long("friendid")));
        // The tree converts between text and number too, but unlike the typed reader it throws on
        // a missing key.
        Assert.Throws<KeyNotFoundException>(() => tree.Int("error"));
    }

    [Fact]
    public void Price_table_is_read_by_id_or_by_index()
    {
        var prices = new Result_4008 { storeData = [new() { shopindex = 1000501, price = 3 }, new() { shopindex = 1000501, price = 4, sales = 1, rangeIndex = 2 }] };

        // The answer is sales, price and rangeIndex, all from the second of the two entries with
        // this index. The id 501 and the index 1000501 differ by 1000000 and find the same entry;
        // an unknown id gives zeros.
        Assert.Equal([1, 4, 2], prices.GetStoreInfo_Sales_Price(501));
        Assert.Equal([1, 4, 2], prices.GetStoreInfo_Sales_Price(1000501));
        Assert.Equal([0, 0, 0], prices.GetStoreInfo_Sales_Price(502));
    }

    /// <summary>The expected body comes from another implementation: openssl enc -aes-256-cbc -base64 with a zero vector.</summary>
    [Fact]
    public void Cipher_speaks_plain_aes()
    {
        // The key's 32 characters are 32 bytes, as AES-256 needs. The 16 characters at the end of
        // the test are refused.
        var cipher = new Cipher("0123456789abcdef0123456789abcdef");

        Assert.Equal("DGQq9nqnW37T+eurRBFpGg==", cipher.AESEncrypt256("""{"ret":1}"""));
        Assert.Equal("""{"ret":1}""", cipher.Decrypt256("DGQq9nqnW37T+eurRBFpGg=="));
        Assert.Throws<FormatException>(() => cipher.Decrypt256("not Base64!"));
        // "AAAA" is valid Base64 but only 3 bytes, less than one block of 16, so it fails in the
        // cipher and not in the decoding.
        Assert.ThrowsAny<CryptographicException>(() => cipher.Decrypt256("AAAA"));
        Assert.Throws<ArgumentException>(() => new Cipher("0123456789abcdef"));
    }

    [Fact]
    public void Ports_follow_the_families()
    {
        // The thousands digit of a packet less 2 is the place in this list: 2010 takes the first
        // port, 6023 the fifth, 9001 the last.
        Assert.Equal([33000, 33001, 33202, 33003, 33404, 33005, 33006, 33007], new Ports().All);
        Assert.Equal((33000, 33404, 33007), (new Ports().Of(2010), new Ports().Of(6023), new Ports().Of(9001)));
        // The offsets stay the same for another base: family 4 lies at 202, so 41000 gives 41202.
        Assert.Equal(41202, new Ports(41000).Of(4022));
    }
}
