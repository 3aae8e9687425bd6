/*
 * Holds the key order of the request classes fixed, so that a moved, renamed or added field is
 * noticed. RowOf makes an empty instance of a Json_ class, writes it as JSON and turns the keys
 * into a line in the form of the table. One test compares each table row with such a line. The
 * other looks for classes that have no row and prints the lines to add.
 */
using System.Text.Json;
using Ostrelle.Protocol;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>
/// The order in which every request writes its keys; H stands for the ten keys of the header, h for its first seven.
/// A new request needs a row here, which the test writes for you.
/// </summary>
public class RequestKeysTest
{
    /// <summary>
    /// The order counts, since RowOf looks for this text as a whole. The names are parted by single
    /// spaces, just as RowOf joins them.
    /// </summary>
    const string ShortHeader = "comm facebookid idfa userIndex gamever gameid time";
    /// <summary>
    /// Begins with the short header, so a full header always contains the short one too; RowOf has
    /// to mind that.
    /// </summary>
    const string Header = ShortHeader + " phoneNum countrycode coCode";
    /// <summary>
    /// Shortens four rows of the table only. RowOf doesn't fold these keys, so a failing row shows
    /// them in full, and so does a proposed one.
    /// </summary>
    const string StoreCharge = "charge chargeCode chargeStr receiptdata";

    /// <summary>
    /// A row is the class name without "Json_", followed by the keys in writing order. The place of
    /// H matters: "2002 nickName H" writes its own key before the header, "2004 H agreeFlag" after
    /// it.
    /// </summary>
    const string Table = $"""
        2000 sIndex sCoin chargeStr H
        2002 nickName H
        2004 H agreeFlag
        2005 itemindex itemcount H
        2060 H getSC getBucks fishid fishgrade fishwe bigfishFlag rodIndex rodDur rodUpgrade lineIndex lineDur lineUpgrade lureIndex gExp mapIndex reeling tournamentFlag powerUPFlag comboCount autoswipe item408 item409 item410 getitem408 getitem409 getitem410 vipable bSuccess bIndex battleTime fishprice str ten rodName lineName feverCount feverStPoint feverGetPoint crazySuc crazyFail
        2070 today H
        2081 H type signKey
        2082 profileNum H
        2095 playerId H
        3000 userid friendID today H
        3001 friendsID H
        3003 fuserIndex today H
        3005 userid today H
        3006 userid pIndex today H
        3007 H nickname
        3008 H fuserIndex
        3009 H fuserIndex type
        3010 H fuserIndex
        3013 H today
        3014 today H
        3022 point H
        3024 ticketType H
        3025 QuestID H
        4000 userid H
        4002 today region H
        4007 msg H
        4008 today H
        4011 mailIndex H
        4012 UTC H
        4014 helpNum H
        4016 fid H
        4018 qIndex H
        4019 mapIndex H
        4020 userid username firstname today H nickName
        4022 userid socialType username firstname today H nickName profileURL
        4023 socialType socialID userid H
        4024 userid socialType username firstname H
        4101 name password isNew H
        4102 mark value adds H
        4104 mark H
        4105 coupon H
        5000 type id rtype H
        5001 type id utype H
        5002 type H
        5003 type rIndex H
        5004 type rID btype bcount shopindex H today
        5005 shopindex itemID H today
        5006 type shopindex bcount ucount H today
        5008 shopindex H today
        5009 rid lid rtype H
        5010 lureIndex battleIndex H
        5011 rodID lineID H
        5015 H shopindex today free
        5018 mapIndex H today
        5020 type rID scount H
        5024 H bType
        6003 item1 item2 fishing_type H
        6005 getSC fishid fishwe H
        6006 fishid H
        6007 fishid fishwe H
        6009 rIndex nrIndex rodIndex rodDur lineIndex lineDur H
        6013 h useItem
        6015 H storeVer eventFlag
        6016 H storeVer eventFlag
        6017 H storeVer eventFlag productID tabID
        6018 H storeVer eventFlag packageID
        6020 qID qCount qEnd H today
        6021 H today fid1 fid2 fid3 RewardValue complete
        6022 H fid today f_grade
        6023 h getSC getRing getBucks fishid fishwe gauge rodIndex rodDur lineIndex lineDur getItems today gExp fishGrade fishBig
        6026 qID H
        7101 H mapNum
        7103 H mapNum
        7104 H mapNum type
        7105 H type tIndex
        7301 H type
        7304 viewUserIndex H
        7402 h getSC getRing getBucks fishid fishwe gauge rodIndex rodDur lineIndex lineDur getItems today mapNum gExp fishGrade fishBig
        7405 bUserIndex H
        7406 battleIndex fishid fishgrade fishwe bSuccess battleTime reeling powerUPFlag comboCount H
        7407 battleIndex H
        7408 battleIndex bUserIndex fishCount battleTime H
        7409 battleIndex bUserIndex H
        7412 bUserIndex H
        7414 battleIndex bUserIndex type H
        8001 H storeVer eventFlag productID tabID {StoreCharge} signdata today playerId currency price contryISO
        8002 H storeVer eventFlag productID tabID {StoreCharge} tid today playerId currency price contryISO product_id
        8004 H pIndex {StoreCharge} signdata playerId currency price contryISO
        8005 H pIndex {StoreCharge} tid playerId currency price contryISO product_id
        8006 H storeVer eventFlag productID tabID charge chargeCode chargeStr txid appid signdata today playerId currency price contryISO
        8007 H pIndex charge chargeCode chargeStr txid appid signdata playerId currency price contryISO
        8008 type H
        9002 f_id f_grade f_grow_type f_base_price f_base_we f_base_exp H
        9003 position H
        9007 position f_lock H
        9009 otherUserIndex H
        9011 challengeIDX fishid fishgrade fishwe bSuccess battleTime reeling H
        9012 challengeIDX fishCount battleTime H
        9013 H type
        """;

    /// <summary>
    /// Finds the request classes by their prefix in the assembly of GameJsonDataHeader, so a new
    /// one is picked up without being listed. Each needs a constructor without parameters, because
    /// RowOf creates it by reflection. Two classes with the same name in different namespaces would
    /// make ToDictionary throw.
    /// </summary>
    static readonly Dictionary<string, Type> Records = typeof(GameJsonDataHeader).Assembly.GetTypes()
        .Where(type => type.Name.StartsWith("Json_", StringComparison.Ordinal))
        .ToDictionary(type => type.Name["Json_".Length..]);

    /// <summary>
    /// Splits at the bare line feed, and a raw string keeps the line ends of its source. Saved with
    /// carriage returns, the rows would end in one and no longer match.
    /// </summary>
    public static TheoryData<string> Rows => [.. Table.Split('\n')];

    /// <summary>
    /// The first word of the row picks the class. A row whose class is gone fails here as well,
    /// with a KeyNotFoundException from Records.
    /// </summary>
    [Theory, MemberData(nameof(Rows))]
    public void Keys_come_in_order(string row) => Assert.Equal(row, RowOf(row.Split(' ')[0]));

    [Fact]
    public void Every_request_is_in_the_table()
    {
        // Looks one way only, for classes without a row; the test above covers rows without a
        // class. The names are sorted as text, so the proposed lines come in a steady order.
        var missing = Records.Keys.Except(Table.Split('\n').Select(row => row.Split(' ')[0])).Order().Select(RowOf).ToList();
        // The message holds finished rows, but they only repeat what the code does now. Check the
        // order against what the server expects before adding them.
        Assert.True(missing.Count == 0, $"New requests: if their keys are right, add to the table of {nameof(RequestKeysTest)}\n{string.Join('\n', missing)}");
    }

    /// <summary>
    /// Describes a request class in the notation of the table. Json_2005, for instance, becomes
    /// "2005 itemindex itemcount H".
    /// </summary>
    static string RowOf(string request)
    {
        // An empty instance is enough, because unset fields are written too, such as "comm":null.
        // The keys are read back from the JSON text and not from the fields, so this tests the
        // order that really goes out.
        var keys = JsonTree.Parse(Json.Write(Activator.CreateInstance(Records[request])!)).EnumerateObject().Select(key => key.Name);
        // The long header must be replaced first. The other way round, its first seven keys would
        // become h and leave "h phoneNum countrycode coCode". Only an unbroken header in the right
        // order is folded; a shuffled one stays written out and fails the comparison.
        return $"{request} {string.Join(' ', keys)}".Replace(Header, "H").Replace(ShortHeader, "h");
    }
}
