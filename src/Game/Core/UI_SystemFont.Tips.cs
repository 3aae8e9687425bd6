/*
 * Picks tips for the loading screen, with a narrower choice for beginners, and looks up texts
 * about the languages by id. LoadTips fills the tip arrays and runs again at each language change,
 * while the two language lists are read at first use and then kept. A number outside a list gives
 * an empty string.
 */
namespace Ostrelle.Game;

/// <summary>Tips for the loading screen, and the names of the languages.</summary>
public sealed partial class UI_SystemFont
{
    /// <summary>
    /// Exclusive upper bound of the draw, so tips 0 to 63 can come up whatever the length of the
    /// loaded list.
    /// </summary>
    const int MAX_NORMALTIP_INDEX = 64;

    // what helps in the first five levels
    static readonly int[] under6NormalTipIndex = [0, 1, 2, 3, 4, 7, 21, 22, 24, 29, 32, 34];
    static readonly int[] under6ItemTipIndex = [3, 4, 10, 11];

    string[] strNormalTip = [], strItemTipName = [], strItemTipText = [];
    string[]? listLanguageTxt, listLanguageName;

    public string GetNormalTip()
    {
        var isBeginner = Player.Instance is { IsBeginner: true };
        var tip = isBeginner ? ExtRandom.Choice(under6NormalTipIndex) : ExtRandom.Range(0, MAX_NORMALTIP_INDEX);
        return strNormalTip.ElementAtOrDefault(tip) ?? "";
    }

    public string GetNormalTip(int number) => strNormalTip.ElementAtOrDefault(number) ?? "";

    /// <summary>
    /// Gives a number, not a text: pass the same one to GetItemTipName and GetItemTipText so that
    /// both describe one item.
    /// </summary>
    public int GetItemTipRand() => Player.Instance is { IsBeginner: true }
        ? ExtRandom.Choice(under6ItemTipIndex)
        : ExtRandom.Range(0, strItemTipName.Length);

    public string GetItemTipName(int number) => strItemTipName.ElementAtOrDefault(number) ?? "";
    public string GetItemTipText(int number) => strItemTipText.ElementAtOrDefault(number) ?? "";

    public string GetLangTxt(int id) => (listLanguageTxt ??= Languages("LanguageTxt")).ElementAtOrDefault(id) ?? "";
    public string GetLangName(int id) => (listLanguageName ??= Languages("LanguageName")).ElementAtOrDefault(id) ?? "";

    void LoadTips()
    {
        var tips = TextTable.Load("Data/Tip/");
        strNormalTip = tips.List("Normal");
        strItemTipName = tips.List("Name");
        strItemTipText = tips.List("Text");
    }

    static string[] Languages(string list) => FileIO.loadJsonDataTxt("Data/Lang") is { } file && file.TryGetProperty(list, out var names)
        ? [.. names.EnumerateArray().Select(name => name.ToString())]
        : [];
}
