/*
 * Puts rule numbers into texts by swapping a braced name for its entry in a fixed dictionary.
 * TextTable passes its finished texts through Fill, and KnowsAll runs the same Fill to see whether
 * a name is left over.
 */
using System.Text.RegularExpressions;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Numbers of the rules that texts name in braces, "{GiftsADay}", so that no text can promise another one.</summary>
static partial class RuleNumbers
{
    /// <summary>
    /// Keys must match the texts exactly, case included, and hold only the letters A to Z, or the
    /// pattern does not find them.
    /// </summary>
    static readonly Dictionary<string, int> Known = new()
    {
        ["ContestStage"] = RoadRules.StageOf(RoadRules.OpensContests), ["DailyCardStage"] = RoadRules.StageOf(RoadRules.OpensDailyCard),
        ["TimeAttackStage"] = RoadRules.StageOf(RoadRules.OpensTimeAttack),
        ["ExperiencedLevel"] = EnergyRules.Experienced,
        ["DuelFish"] = RunRules.DuelFish, ["RunMinutes"] = RunRules.Minutes,
        ["GiftsADay"] = PeopleRules.GiftsADay, ["LuresInPack"] = GearRules.LuresInPack, ["SpecialBoxes"] = DrawRules.SpecialBoxes,
        ["LongMembership"] = ClubRules.LongMembership, ["ShortMembership"] = ClubRules.ShortMembership,
        ["ShortestName"] = PeopleRules.ShortestName, ["LongestName"] = PeopleRules.LongestName,
        ["ShortestLogin"] = PeopleRules.ShortestLogin, ["LongestLogin"] = PeopleRules.LongestLogin, ["ShortestPassword"] = PeopleRules.ShortestPassword,
    };

    /// <summary>
    /// An unknown name stays as written, braces included, which KnowsAll relies on.
    /// </summary>
    public static string Fill(string text) =>
        text.Contains('{') ? Name().Replace(text, static name => Known.TryGetValue(name.Groups[1].Value, out var number) ? $"{number}" : name.Value) : text;

    public static bool KnowsAll(string text) => !Name().IsMatch(Fill(text));

    /// <summary>
    /// Digits do not match, so "{0}" and "{1}" pass through for SourceTextData.Pair to fill.
    /// </summary>
    [GeneratedRegex(@"\{([A-Za-z]+)\}")]
    private static partial Regex Name();
}
