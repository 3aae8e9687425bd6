/*
 * Puts the bonuses of a lure or reel into a short text for display. Both public methods pass their
 * six values to one private method, which drops what is zero, keeps the first two in a fixed order
 * and joins them with a line break.
 */
namespace Ostrelle.Game;

/// <summary>The extras of lures and reels in words.</summary>
static class GearBonus
{
    const int Lines = 2;

    static SourceTextData Words => Hub.m_SourceTextData;

    public static string Describe(LureData lure) =>
        Describe(lure.powerPlus, lure.tensionPlus, lure.flickActionPlus, lure.flickTimePlus, lure.reelPerfPlus, lure.expGetPlus);

    public static string Describe(ReelData reel) =>
        Describe(reel.powerPlus, reel.tensionPlus, reel.flickActionPlus, reel.flickTimePlus, reel.reelPerfPlus, reel.expGetPlus);

    /// <summary>There is room for the first two.</summary>
    static string Describe(int power, int tension, float feverPoints, float feverTime, float winding, float experience)
    {
        (string Name, float Value, string Text)[] all =
        [
            (Texts.GetPower(), power, $"{power}"),
            (Texts.GetTension(), tension, $"{tension}"),
            (Words.Get_ICOSTH(), feverPoints, $"{(int)feverPoints}"),
            (Words.Get_SetTheHookTime(), feverTime, feverTime.ToString(GlobalData.Numbers)),
            (Words.Get_IRP(), winding, Percent(winding)),
            (Words.Get_ItemGet(), experience, Percent(experience)),
        ];
        // The order of the table decides what is kept: with power 3, winding 0.15 and experience
        // 0.1, power and winding are named and experience is left out.
        var found = all.Where(bonus => bonus.Value > 0).Take(Lines).Select(bonus => $"{bonus.Name} +{bonus.Text}").ToArray();
        // Gear without a bonus gets a set text, never an empty one.
        return found.Length > 0 ? string.Join('\n', found) : Texts.GetStore_Equip(32);
    }

    /// <summary>
    /// Rounds before the cast, which alone would cut: 0.126 gives 13%, not 12%.
    /// </summary>
    static string Percent(float share) => $"{(int)MathF.Round(share * 100)}%";
}
