/*
 * Compares a rod or line at its present level with the next one and asks whether to pay for the
 * step. Build makes two cards whose labels go into parallel arrays, index 0 for now and 1 for
 * afterwards, and ShowPopup fills them. The answer goes back to Popups.ClickUpgradePopup, which
 * remembers the gear's id itself, so only the kind of gear and of money are kept here.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Asks before a rod or line is improved, and shows what that brings.</summary>
public sealed class UpgradePanel : Component, IBackKey
{
    /// <summary>
    /// Kept from ShowPopup because the press comes later and has to report both.
    /// </summary>
    bool isRodUp, isBucksUp;

    public IconText labCost = null!;

    /// <summary>Now, and after the upgrade.</summary>
    public Label[] labLevel = [], labValue = [], labStrTen = [];

    [Template("Assets/AB_Prefab/Popup2/Upgrade_Panel")]
    static SceneObject Build()
    {
        var window = Ui.Window("Upgrade_Panel", 500, 440);
        var panel = window.Add<UpgradePanel>();
        window.Title().Says(static texts => texts.GetUpgrade());
        // The order counts: BuildSide appends, so the first call makes index 0, the present level,
        // and the second makes index 1.
        panel.BuildSide(window, -124, "card", TextStyles.Value);
        panel.BuildSide(window, 124, "card/selected", TextStyles.Good with { Size = 24 });
        window.Icon("Arrow", "sign/right/ink", (0, 62), 44);
        panel.labCost = window.Amount("labCost", "", (0, -70), "icon/coin", 170, 48);
        window.Button("2_negative_btn", "", (-112, -158), ButtonSkins.Grey, 206, 70).Says(static texts => texts.GetNo()).Pressed = panel.OnClickButton;
        window.Button("2_positive_btn", "", (112, -158), ButtonSkins.Green, 206, 70, "icon/up").Says(static texts => texts.GetUpgrade()).Pressed = panel.OnClickButton;
        return window;
    }

    public void ShowPopup(int currnetLv, int currentVal, int nextVal, int costValue, bool isRod, bool isBucks)
    {
        (isRodUp, isBucksUp) = (isRod, isBucks);
        for (var i = 0; i < labLevel.Length; i++)
        {
            // Levels are stored from 0 but shown from 1: with currnetLv 3 the two cards read 4 and
            // 5.
            labLevel[i].Text = $"{Texts.GetLevel()} {currnetLv + 1 + i}";
            labStrTen[i].Text = isRod ? Texts.GetPower() : Texts.GetTension();
            labValue[i].Text = $"{(i == 0 ? currentVal : nextVal)}";
        }
        labCost.Text = GlobalData.Amount(costValue);
        labCost.Icon.Name = isBucks ? "icon/bucks" : "icon/coin";
    }

    public void OnClickButton(SceneObject go)
    {
        Objects.Destroy(Object);
        Popups.ClickUpgradePopup(isRodUp, isBucksUp, go.Name == "2_positive_btn");
    }

    public bool CheckBackKey()
    {
        // The panel's own object isn't the one named "2_positive_btn", so the back key counts as a
        // no.
        OnClickButton(Object);
        return true;
    }

    void BuildSide(SceneObject window, float x, string art, TextStyle value)
    {
        // The side also names the card: left of the middle is now, right is next.
        var card = window.Sprite(x < 0 ? "Now" : "Next", art, (x, 62), 190, 166).Object;
        labLevel = [.. labLevel, card.Label("labLevel", "", (0, 48), TextStyles.Head with { Size = 22 }, 170)];
        labStrTen = [.. labStrTen, card.Label("labStrTen", "", (0, 4), TextStyles.Soft, 170)];
        labValue = [.. labValue, card.Label("labValue", "", (0, -34), value with { Size = 30 }, 170)];
    }
}
