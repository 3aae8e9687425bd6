/*
 * Holds the bodies of the 8xxx requests, mostly reports of a payment with the proof that goes with
 * it. Two choices shape them: bucks store purchases name storeVer, eventFlag, productID and tabID,
 * while packages name only pIndex; and the proof differs with the way of paying. Similar records
 * are separate types without a common base, so a key that all of them need has to be added to
 * each.
 */
using System.Text.Json.Serialization;

namespace Ostrelle.Protocol;

/// <summary>A store purchase that has been paid.</summary>
public sealed class Json_8001 : GameJsonDataHeader
{
    /// <summary>
    /// These four, from storeVer to tabID, are the same keys by which Json_6017 names a product.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag, productID, tabID, charge;
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, receiptdata, signdata;
    [JsonPropertyOrder(AfterHeader)] public int today;
    /// <summary>
    /// price is text, so it keeps the form it was given in. contryISO is spelled as the JSON key
    /// is, and renaming the field would change that key.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO;
}

public sealed class Json_8002 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag, productID, tabID, charge;
    /// <summary>
    /// tid takes the place that signdata has in Json_8001.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, receiptdata, tid;
    [JsonPropertyOrder(AfterHeader)] public int today;
    /// <summary>
    /// product_id is text and a different key from the number productID above; both are sent.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO, product_id;
}

/// <summary>A package that has been paid.</summary>
public sealed class Json_8004 : GameJsonDataHeader
{
    /// <summary>
    /// pIndex alone names the package, so the store keys are missing here.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int pIndex, charge;
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, receiptdata, signdata;
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO;
}

public sealed class Json_8005 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int pIndex, charge;
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, receiptdata, tid;
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO, product_id;
}

/// <summary>What the second store has been paid for.</summary>
public sealed class Json_8006 : GameJsonDataHeader
{
    [JsonPropertyOrder(AfterHeader)] public int storeVer, eventFlag, productID, tabID, charge;
    /// <summary>
    /// txid and appid stand in for receiptdata, and signdata stays.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, txid, appid, signdata;
    [JsonPropertyOrder(AfterHeader)] public int today;
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO;
}

/// <summary>A package that the second store has been paid for.</summary>
public sealed class Json_8007 : GameJsonDataHeader
{
    /// <summary>
    /// Json_8004 with the proof of Json_8006; like the other package requests it has no today.
    /// </summary>
    [JsonPropertyOrder(AfterHeader)] public int pIndex, charge;
    [JsonPropertyOrder(AfterHeader)] public string? chargeCode, chargeStr, txid, appid, signdata;
    [JsonPropertyOrder(AfterHeader)] public string? playerId, currency, price, contryISO;
}

public sealed class Json_8008 : GameJsonDataHeader
{
    /// <summary>
    /// Unmarked, so unlike the payment requests above it goes before the header.
    /// </summary>
    public int type;
}
