/*
 * Checks the shipped texts in two directions: the English ones against what the game's code needs,
 * then each translation against its English counterpart. CheckTexts runs last in Check, because it
 * works on the parsed files that ReadFiles has put into the shared dictionary, keyed by relative
 * path without the extension, such as "Popup/En". The tables above it state the needs, and Expand
 * and Find turn their short notation into entries. Compare then walks an English and a translated
 * JSON tree side by side, down to CompareText for single values. Faults go through Require or
 * Report into the shared list of problems, so one fault doesn't hide the next.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Ostrelle.Game;
using Ostrelle.Protocol;

namespace Ostrelle.Tests;

public sealed partial class DataLint
{
    /// <summary>What must be there: "0-3 5" means the numbers 0 to 3 and 5. Texts that the code names by a number aren't listed: a test finds them in it.</summary>
    static readonly Dictionary<string, string> Entries = new()
    {
        ["UI_SystemFont/En"] = "Setting_Lang Tip Inbox_Gift Inbox_Mail Inbox_Mailwillbe Inbox_MailYoucurrently Repair DailyMissionTitle DailyMissionText"
            + " LobbyBtn_0 IconName_0 IconName_9 IconName_More Film Notice_Close Notice_Go Notice_Nomore NewNick maximum_value RemainTime RareFishInfo Unit ReceiveAll"
            + " Receive_Txt SendAll FreeCost",
        ["SourceText/En"] = "TEN STR Ft Lbs IncreasedChanceOfSetTheHook SetTheHookTime IncreasedReelPerformance ItemGet Purchase GoFishing RepairBucks RepairCoins Free"
            + " Alarm Alarm_Contest Alarm_Gacha SyncError Level OnceNick InputNick ErrorNick SpecialNick BadNick DuplicateNick Pair Dhm Hm M S GotchaTitle"
            + " Special5Title SpecialTitle NormalTitle PresentPointTitle RodLine GaeCount GachaList GotchaGetRod GotchaGetLine GotchaGetLure GotchaGetCoin"
            + " CountCoins CountBucks CountEnergy GotchaGetBucks GotchaGetEnergy GotchaGetPP",
        ["Title/En"] = "check_version downloading LoadingStr_0 LoadingStr_1 LoadingStr_2 LoadingStr_3 LoadingStr_4 LoadingStr_5 0 1 2",
        ["Battle/En"] = "1-4",
        ["FishName/En"] = "801 802 900-903",
        ["ReelName/En"] = "800-804",
        ["ConsumableName/En"] = "408-419",
        ["ConsumableInfo/En"] = "408-410",
        ["DailyQuest/Data"] = "20000-20007",
        ["DailyQuest/Desc/En"] = "20000-20007",
        ["Help/En"] = "92",
    };

    /// <summary>How many entries the lists need at least.</summary>
    static readonly (string File, string List, int Count)[] Lists =
    [
        ("SourceText/En", "MapName", 18), ("SourceText/En", "TimeFormat", 4), ("SourceText/En", "EquipTxt", 2),
        ("Tip/En", "Normal", 64), ("Tip/En", "Name", 12), ("Tip/En", "Text", 12), ("Lang", "LanguageTxt", 12), ("Lang", "LanguageName", 12),
    ];

    /// <summary>What the game fills into a text. A screen that finds no place for its number would say nothing.</summary>
    static readonly Dictionary<string, string> Blanks = new()
    {
        ["UI_SystemFont/En"] = "Store.39 # Membership.1 # Membership.2 # Membership.14 # Membership.14 * Membership.14 @ PlayerInfo.11 # PlayerInfo.12 # FishTank.12 ## FishTank.12 @@"
            + " FishingFriends.2 # Inbox.3 # Inbox.20 # SpotAlbumQuest.0 # SpotAlbumQuest.2 # SpecialDaily7.0 {0} SpecialDaily7.1 {0} Champ.6 {0} RivalLeague.2 @ RivalLeague.15 @"
            + " RivalLeague.33 # ImpossibleUpgrade.0 @ ImpossibleUpgrade.0 # Road.0 # Road.6 # Road.7 #1 Road.7 #2 Road.8 # Road.21 ## Road.21 $$ Road.22 #"
            + " Road.32 ## Account.16 # RoadAdd.21 @ RoadAdd.23 @ RoadAdd.38 # RoadAdd.38 @ RoadAdd.39 # Daily.14 # Daily.15 # Daily.16 #",
        ["SourceText/En"] = "RepairBucks # RepairCoins # GoFishing # GoFishing * GoFishing $ GaeCount {0} Pair {0} Pair {1} Dhm {0} Dhm {1} Dhm {2} Hm {0} Hm {1} M {0} S {0}"
            + " CountCoins {0} CountBucks {0} CountEnergy {0}",
        ["Title/En"] = "0 {0:0.#}",
        ["Battle/En"] = "2 #",
        ["ConsumableName/En"] = "419 {0}",
        ["Popup/En"] = "2 # 10 # 25 #.#.# 29 # 61 # 83 # 84 # 90 # 96 # 96 * 102 # 114 {0} 114 {1} 114 {2} 116 {0} 116 {1} 116 {2} 121 {0} 125 #"
            + " 130 {0} 130 {1} 130 {2} 135 # 139 #",
    };

    /// <summary>
    /// Numbers that texts say in words, and the rules that they speak of. Where the two differ, the text wants to be written anew, in every language.
    /// </summary>
    static readonly (string File, string Entry, int Said, int Rule)[] Spoken =
    [
        ("UI_SystemFont/En", "DailyAlbum.1", 10, DailyCardRules.MinutesToFree),
        ("UI_SystemFont/En", "RivalLeague.4", 6, LeagueRules.Movers),
        ("UI_SystemFont/En", "TimeAttack.1", 5, RunRules.TimeAttackFish), ("UI_SystemFont/En", "TimeAttack.1", 5, RunRules.Minutes),
        ("UI_SystemFont/En", "Road.40", 5, RunRules.Minutes),
        ("UI_SystemFont/En", "RivalMarble.13", 3, EventRules.FishForTurn), ("UI_SystemFont/En", "RivalMarble.13", 6, EventRules.TurnsADay),
        ("UI_SystemFont/En", "Champ.2", 10, LeagueRules.ChampionPrizes),
        ("UI_SystemFont/En", "RareFishInfo", 20, 100 / FishChoice.RarePercent),
        ("ConsumableInfo/En", "409", 50, FishChoice.ScentPercent), ("Tip/En", "Text[7]", 50, FishChoice.ScentPercent),
        ("Tip/En", "Normal[3]", 3, EnergyRules.MinutesForOne), ("Tip/En", "Normal[14]", 2, LevelRules.MoreEnergy),
        ("Tip/En", "Normal[4]", 1, FishRules.FirstCatchBucks), ("Tip/En", "Normal[5]", 10, FishRules.RecordShells),
        ("Tip/En", "Normal[10]", 2, FishRules.PearlBucks),
        ("Tip/En", "Normal[26]", 60, (int)DailyCardRules.Life.TotalMinutes),
        ("Tip/En", "Normal[27]", 5, RunRules.TimeAttackFish), ("Tip/En", "Normal[27]", 5, RunRules.Minutes),
        ("Tip/En", "Normal[33]", 1, EnergyRules.DayCast), ("Tip/En", "Normal[33]", 2, EnergyRules.NightCast),
    ];

    /// <summary>
    /// Needs are listed for the English files alone. A translation is held to them through its
    /// comparison with English, so a new entry or blank has to be added to the tables just once.
    /// </summary>
    void CheckTexts()
    {
        const string messages = "Popup/En";
        // The keys come from the code that shows the messages, so a message added to
        // MessageBook.WithText is checked without a change here.
        foreach (var entry in MessageBook.WithText.Select(static message => $"{PopupManager.TextKey(message)}"))
            Require(Has(messages, entry), messages, entry, "is missing");
        foreach (var (file, names) in Entries)
            foreach (var entry in Expand(names))
                Require(Has(file, entry), file, entry, "is missing");
        // Has stands first, so that a missing file or list is reported and files[file] isn't
        // reached. The count is a lower bound: a longer list passes.
        foreach (var (file, list, count) in Lists)
            Require(Has(file, list) && files[file].GetProperty(list).GetArrayLength() >= count, file, list, $"needs {count} entries");
        // The words of a list are read in twos, a place and one blank, so their number must be
        // even and a blank can't hold a space. A text with several blanks has its place repeated:
        // "Membership.14 #", then "Membership.14 *". When Find gives null, the comparison with
        // true fails, so a missing text is reported as lacking its blank.
        foreach (var (file, pairs) in Blanks)
            foreach (var pair in pairs.Split(' ').Chunk(2))
                Require(Find(file, pair[0])?.Contains(pair[1]) == true, file, pair[0], $"lacks {pair[1]}, which the game fills in");
        // The text itself isn't read here. Said is the number typed into the table, so whoever
        // rewrites a text must change it there too. For RareFishInfo the rule is a whole division:
        // a RarePercent of 5 gives 100 / 5 = 20.
        foreach (var (file, entry, said, rule) in Spoken)
            Require(said == rule, file, entry, $"says {said}, and the rule is {rule} now");
        // Cutting the last two letters off "Popup/En" leaves "Popup/", to which each language's
        // folder name is added, as in "Popup/Fr". Files without that ending, such as "Lang", have
        // no translations to compare.
        foreach (var file in files.Keys.Where(static name => name.EndsWith("/En", StringComparison.Ordinal)).ToList())
            foreach (var language in Languages)
                CheckTranslation(file[..^2] + language, file);
    }

    void CheckTranslation(string file, string english)
    {
        // A file that couldn't be parsed isn't in the dictionary either, so it is reported twice:
        // as not being JSON, and here as missing.
        if (files.TryGetValue(file, out var own))
            Compare(file, "", own, files[english]);
        else
            Report(file, "", "is missing");
    }

    /// <summary>Every language says all that English says, with the same blanks and numbers, and nothing else.</summary>
    void Compare(string file, string place, JsonElement own, JsonElement english)
    {
        // Kinds are compared first because the calls below throw on an element of another kind.
        // The descent ends at such a place, with one problem for the whole branch.
        if (own.ValueKind != english.ValueKind)
            Report(file, place, "is of another kind than the English one");
        else if (english.ValueKind == JsonValueKind.Object)
        {
            // The root has an empty place, and a dot after it would give ".Store". Deeper down,
            // "Store" and "39" join to "Store.39", the notation that Find reads.
            var inside = place == "" ? "" : $"{place}.";
            foreach (var member in english.EnumerateObject())
                if (own.TryGetProperty(member.Name, out var value))
                    Compare(file, inside + member.Name, value, member.Value);
                else
                    Report(file, inside + member.Name, "is missing");
            // The loop before finds what the translation lacks, this one what it has too much. A
            // key "5" misspelt as "05" therefore gives two problems: 5 is missing, and 05 has no
            // English text.
            foreach (var member in own.EnumerateObject().Where(member => !english.TryGetProperty(member.Name, out _)))
                Report(file, inside + member.Name, "has no English text");
        }
        else if (english.ValueKind == JsonValueKind.Array)
        {
            // A wrong length doesn't stop the comparison of the entries that both lists have.
            Require(own.GetArrayLength() == english.GetArrayLength(), file, place, $"needs {english.GetArrayLength()} entries");
            // Zip ends with the shorter list. With 3 entries against 4 in English, the length is
            // reported once and the entries 0 to 2 are still compared. The range only supplies the
            // index for places such as "Normal[23]".
            foreach (var (value, model, i) in own.EnumerateArray().Zip(english.EnumerateArray(), Enumerable.Range(0, own.GetArrayLength())))
                Compare(file, $"{place}[{i}]", value, model);
        }
        else
            CompareText(file, place, own.ToString(), english.ToString());
    }

    /// <summary>
    /// Takes strings, numbers and other single values alike, since ToString gives a string's
    /// content and a number as it is written. A JSON null becomes an empty string and is reported
    /// as empty, even where English has null too.
    /// </summary>
    void CompareText(string file, string place, string own, string english)
    {
        // The order matters: an empty text gets this one problem and no complaint about its
        // blanks. After that, an English value that reads as a number must be repeated character
        // for character, so "1.0" doesn't pass for "1".
        if (string.IsNullOrWhiteSpace(own))
            Report(file, place, "is empty");
        else if (float.TryParse(english, out _))
            Require(own == english, file, place, $"must be {english}");
        else
        {
            // Both lists are sorted, so a translation may put {1} before {0} where its grammar
            // wants it. The number of blanks still counts: two # don't match one.
            Require(BlanksOf(own).SequenceEqual(BlanksOf(english)), file, place, "has other blanks than the English text");
            // Asked independently of the blanks, so a misspelt name in braces can yield both
            // problems for one text.
            Require(RuleNumbers.KnowsAll(own), file, place, "names a number that no rule has");
        }
    }

    /// <summary>
    /// Sorted by ordinal value, so that the result doesn't depend on the word order of the text or
    /// on the machine's culture.
    /// </summary>
    static IEnumerable<string> BlanksOf(string text) => Blank().Matches(text).Select(match => match.Value).Order(StringComparer.Ordinal);

    /// <summary>
    /// A # takes at most one digit with it: "#2" is one blank, while "##" counts as two. Braces are
    /// matched as a whole, so the # inside "{0:0.#}" isn't counted again.
    /// </summary>
    [GeneratedRegex(@"#\d?|@|\*|\$|\{[^}]*\}")]
    private static partial Regex Blank();

    /// <summary>A text by its place, "Store.39".</summary>
    string? Find(string file, string place)
    {
        // Gives null for a missing file, a missing step on the way or a value that isn't a string,
        // so a caller needs one test for all three.
        if (!files.TryGetValue(file, out var element))
            return null;
        // Each step replaces element by its member: for "Store.39" the root, then Store, then 39.
        // Only objects can be entered. Places with an index, such as "Text[7]" in Spoken, are
        // merely printed and don't come here.
        foreach (var name in place.Split('.'))
            if (element.ValueKind != JsonValueKind.Object || !element.TryGetProperty(name, out element))
                return null;
        return element.ValueKind == JsonValueKind.String ? element.GetString() : null;
    }

    /// <summary>
    /// Writes out the short notation of Entries: "801 802 900-903" gives 801, 802, 900, 901, 902
    /// and 903, both ends included.
    /// </summary>
    static IEnumerable<string> Expand(string entries)
    {
        foreach (var entry in entries.Split(' '))
        {
            var ends = entry.Split('-');
            // Only two whole numbers around one dash make a range; a name that contains a dash is
            // passed on as it stands. A range whose first number is the larger gives nothing, so
            // nothing would be checked for it.
            if (ends.Length == 2 && int.TryParse(ends[0], out var first) && int.TryParse(ends[1], out var last))
                for (var number = first; number <= last; number++)
                    yield return $"{number}";
            else
                yield return entry;
        }
    }
}
