/*
 * Builds and updates the buttons that act on one fish: finish now, sell, gift, lock and, on
 * request, a closer look. The list row and the large view both call Build with a single click
 * handler, which tells the buttons apart by object name. Show then sets what is visible and usable
 * for the fish, and ShowQuickPrice is called again whenever the time left changes.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>What can be done with a fish in the aquarium. With another player's fish: nothing but a closer look.</summary>
public sealed class AquaButtons : Component
{
    public Button Quick { get; set; } = null!;
    public Button Done { get; set; } = null!;
    public Button Gift { get; set; } = null!;
    public Button Lock { get; set; } = null!;

    public static AquaButtons Build(SceneObject parent, (float X, float Y) at, Action<SceneObject> pressed, bool withDetail)
    {
        var group = parent.Group("Buttons", at);
        var buttons = group.Add<AquaButtons>();
        buttons.Quick = TwoLines(group, "11_QuickBtn", ButtonSkins.Blue, "icon/bucks", static texts => texts.GetAqua(3));
        buttons.Done = TwoLines(group, "11_DoneBtn", ButtonSkins.Coral, "icon/coin", static texts => texts.GetSell());
        buttons.Gift = group.RoundButton("13_Gift_btn", "icon/gift", (withDetail ? -54 : -32, -42), "sun", 44);
        buttons.Lock = group.RoundButton("11_LockBtn", "icon/unlock", (withDetail ? 0 : 32, -42), "sea", 44);
        // The names given above are the cases in the click handlers of AquariumItem and
        // AquaDetail, so a renamed button does nothing until both follow.
        buttons.Quick.Pressed = buttons.Done.Pressed = buttons.Gift.Pressed = buttons.Lock.Pressed = pressed;
        if (withDetail)
            group.RoundButton("11_DetailBtn", "sign/search", (54, -42), "sky", 44).Pressed = pressed;
        return buttons;
    }

    public void Show(AquaSlotData fish)
    {
        var isMine = !AquariumUI.Instance!.IsVisit;
        // Quick and Done lie on the same spot, (0, 26). IsGrown picks one of them, so they never
        // cover each other.
        Quick.Object.SetActive(isMine && !fish.IsGrown);
        // A grown fish that is locked keeps this button in view, but disabled, because CanBeSold
        // also needs f_lock to be 0.
        Done.Object.SetActive(isMine && fish.IsGrown);
        (Done.IsDisabled, Done.TakesInput) = (!fish.CanBeSold, fish.CanBeSold);
        (Done.Caption().Icon.Name, Done.Caption().Text) = (fish.PriceIcon, GlobalData.Amount(fish.Price));
        SetGiftBtn(fish, isMine);
        SetLockBtn(fish, isMine);
        ShowQuickPrice(fish);
    }

    void SetGiftBtn(AquaSlotData fish, bool isMine)
    {
        // A gift still to come shows the button disabled. Once b_reward is above 0 or the fish is
        // grown, both conditions are false and the button goes.
        Gift.Object.SetActive(isMine && (fish.HasGift || fish.WillHaveGift));
        (Gift.IsDisabled, Gift.TakesInput) = (!fish.HasGift, fish.HasGift);
    }

    void SetLockBtn(AquaSlotData fish, bool isMine)
    {
        Lock.Object.SetActive(isMine);
        Lock.Object.Find("Sign")!.Get<Sprite>()!.Name = fish.f_lock == 1 ? "icon/lock" : "icon/unlock";
    }

    public void ShowQuickPrice(AquaSlotData fish)
    {
        // Show must have set the button's visibility first; for a grown or visited fish no price
        // is written.
        if (Quick.Object.ActiveSelf)
            Quick.Caption().Text = GlobalData.Amount(fish.QuickDonePrice);
    }

    /// <summary>The price above, and below it what it is for.</summary>
    static Button TwoLines(SceneObject group, string name, ButtonSkin skin, string icon, Func<UI_SystemFont, string> text)
    {
        var button = group.Button(name, "", (0, 26), skin, 158, 68, icon);
        button.Caption().Object.LocalPosition = new(0, 15, 0);
        button.Caption().Icon.SetSize(32, 32);
        button.Caption().Label.Style = button.Skin!.Label with { Size = 22 };
        button.Object.Label("Name", "", (0, -13), button.Skin.Label with { Size = 18 }, 138).Says(text);
        return button;
    }
}
