/*
 * Builds the object trees of the gear panels and puts the widgets into the fields that the panels
 * fill later. BuildWorkshop, BuildLure and BuildReel each call Begin first, which makes the
 * groups, the lock, the equip button and the equip effect, and then add their own parts to those
 * groups. Presses go to the given ShopInven, apart from upgrade and draw. Item values stay empty
 * here until ChangeSelectItem runs on the panel.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>How the panels of the gear screen look. What they share stands first.</summary>
static class InvenPanelLayout
{
    const float EquipX = -176;
    /// <summary>
    /// CardY has the same value as in GearScreen, which puts the card row there. Change both
    /// together, or the lock, the wear bars and the effects no longer lie on the chosen card.
    /// </summary>
    const float CardY = 124, InfoY = -208, ButtonY = -378, PriceY = -444;
    /// <summary>
    /// Places count in steps of SmallPitch from FirstSmall: place 0 is x 7, place 1 is 121 and
    /// place 2 is 235. With a width of 106 that leaves 8 between neighbours.
    /// </summary>
    const float SmallWidth = 106, WideWidth = 163, SmallPitch = 114, FirstSmall = 7;

    /// <summary>
    /// The number of stats must fit the panel's ShowStats, which writes to Stats by index: InvenRod
    /// fills one row, InvenLine two.
    /// </summary>
    public static T BuildWorkshop<T>(SceneObject parent, ShopInven screen, string name, (string Icon, Func<UI_SystemFont, string> Text)[] stats) where T : InvenWorkshop, new()
    {
        var panel = Begin<T>(parent, name, screen);
        BuildWear(panel);
        var card = panel.Object.Sprite("Info", "card", (0, InfoY), 584, 216).Object;
        card.Label("Title", "", (-270, 88), TextStyles.Soft with { Size = 15 }, 300, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(7));
        // One stat takes the full 544 in the middle. Two get 544 / 2 - 14 = 258 each, centred at
        // -143 and 143, which leaves a gap of 28 between them.
        var width = 544f / stats.Length - (stats.Length > 1 ? 14 : 0);
        panel.Stats = [.. stats.Select((stat, i) => StatLine.Build(card, $"Stat_{i}", stat.Icon, stat.Text, (stats.Length == 1 ? 0 : (i - 0.5f) * 286, 54), width))];
        panel.Level = StatLine.Build(card, "Level", "icon/exp", static texts => texts.GetLevel(), (0, 6), 544);
        BuildNextLevel(panel, card);

        panel.RepairBtn = panel.goExistGrp.Small("Repair_btn", "sun", "icon/wrench", 0, static texts => texts.GetRepair(), screen.OnclickRepair);
        panel.labRepairPriceValue = panel.goExistGrp.Price("labRepairPriceValue", 0);
        // Stands at x 121, the spot of place 1, so that it surrounds the upgrade button.
        // ShowCopies in InvenWorkshop switches it on and off.
        panel.goUpgrgaeBtnFocus = panel.goExistGrp.Sprite("goUpgrgaeBtnFocus", "glow/leaf", (FirstSmall + SmallPitch, ButtonY), 170, 160).Object;
        Pulse(panel.goUpgrgaeBtnFocus);
        panel.upgradeBtn = panel.goExistGrp.Small("220_rod_upgrade_btn", "leaf", "icon/up", 1, static texts => texts.GetUpgrade(), panel.OnClickUpgrade);
        panel.labUpgradePriceValue = panel.goExistGrp.Price("labUpgradePriceValue", 1);
        panel.SellBtn = panel.goExistGrp.Small("Sell_btn", "cancel", "icon/tag", 2, static texts => texts.GetSell(), screen.OnClickSell);
        panel.labSellPrice = panel.goExistGrp.Price("labSellPrice", 2);
        // Shows only for a piece locked with Lock.Draw, because InvenWorkshop.ShowItem hides the
        // whole goNoneExistGrp in the other cases.
        panel.goNoneExistGrp.Button("Draw_btn", "", (0, ButtonY), ButtonSkins.Violet, 300, 84, "icon/gotcha").Says(static texts => texts.GetStringByKey("IconName_9")).Pressed =
            static _ => GotchaUI.OpenGotchaUI();
        panel.VFX_repair = GearEffects.BuildRepair(panel.Object, (0, CardY), screen);
        panel.VFX_upgrade = GearEffects.BuildUpgrade(panel.Object, (0, CardY), screen);
        return panel;
    }

    public static InvenLure BuildLure(SceneObject parent, ShopInven screen)
    {
        var panel = Begin<InvenLure>(parent, "Lure", screen);
        // InvenLure.ShowItem finds this group by its name to hide the count of a lure that isn't
        // owned, so the name must stay the same there and here.
        var owned = panel.OnCard.Object.Group("Owned", (0, -142));
        owned.Label("Title", "", (-12, 0), TextStyles.Soft, 150, align: TextAlign.Right).Says(static texts => texts.GetStore_Equip(10));
        panel.labOwnedValue = owned.Label("labOwnedValue", "", (2, 0), TextStyles.Value, 150, align: TextAlign.Left);

        var card = panel.Object.Sprite("Info", "card", (0, InfoY), 584, 216).Object;
        panel.Targets = LureTargets.Build(card, 62);
        panel.labBonusValue = Bonus(card, (0, -34), 104);

        // Places 0.25 and 1.75 give x 35.5 and 206.5. At a width of 163 the two buttons reach from
        // -46 to 288, the same outer edges as three small ones, with the same gap of 8.
        panel.goExistGrp.Small("220_lure_buy_btn", "leaf", "icon/shop", 0.25f, BuyPack, screen.OnclickBuyLure, WideWidth);
        panel.goExistGrp.Small("Sell_btn", "cancel", "icon/tag", 1.75f, static texts => texts.GetSell(), screen.OnClickSell, WideWidth);
        panel.labSellPrice = panel.goExistGrp.Price("labSellPrice", 1.75f);
        panel.BuyNoExistGrp = panel.goNoneExistGrp.Group("BuyNoExistGrp");
        panel.BuyNoExistGrp.Button("220_lure_buy_btn_new", "", (0, ButtonY), ButtonSkins.Green, 300, 84, "icon/shop").Says(BuyPack).Pressed = screen.OnclickBuyLure;
        // Both labels get the same text in ShowItem, and the visible group decides which one is
        // seen. The second place undoes the offset in Price: 7 + (0 - 7) / 114 * 114 = 0, below
        // the button in the middle.
        panel.Prices = [panel.goExistGrp.Price("Price", 0.25f), panel.BuyNoExistGrp.Price("Price", (0 - FirstSmall) / SmallPitch)];
        return panel;
    }

    static string BuyPack(UI_SystemFont texts) => $"{texts.GetBuy()} × {GearRules.LuresInPack}";

    public static T BuildReel<T>(SceneObject parent, ShopInven screen) where T : InvenReel, new()
    {
        var panel = Begin<T>(parent, "Reel", screen);
        var card = panel.Object.Sprite("Info", "card", (0, InfoY), 584, 216).Object;
        card.Label("Title", "", (-270, 84), TextStyles.Soft with { Size = 16 }, 300, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(14));
        // Gives the label 120 of the 130, as Bonus keeps 10 back from the height of its notice.
        panel.labBonusValue = Bonus(card, (0, -16), 130);
        // nothing else can be done with a reel
        panel.goExistGrp.LocalPosition = new(-EquipX, 0, 0);
        // Lies in goNoneExistGrp, so it gives way to the equip button as soon as the reel is
        // owned.
        panel.goNoneExistGrp.Button("220_reel_buy_btn", "", (0, ButtonY), ButtonSkins.Green, 300, 84, "icon/shop").Says(static texts => texts.GetBuy()).Pressed = screen.OnClickBuyReel;
        panel.labCostCoin = panel.goNoneExistGrp.Price("labCostCoin", (0 - FirstSmall) / SmallPitch, "icon/bucks");
        return panel;
    }

    /// <summary>
    /// The common groups have to exist before a builder can add its buttons to them. Screen is set
    /// here too, since InvenPanel reads Screen.ShowsLocks whenever it sets the lock.
    /// </summary>
    static T Begin<T>(SceneObject parent, string name, ShopInven screen) where T : InvenPanel, new()
    {
        var panel = parent.Group(name).Add<T>();
        panel.Screen = screen;
        panel.OnCard = panel.Object.Area("OnCard", (0, CardY), 352, 375);
        // The label gets a group of its own because SetLock switches the label's parent. Directly
        // under OnCard, a missing lock would hide everything on the card.
        panel.labLock = panel.OnCard.Object.Group("Lock", (0, -150)).IconText("labLock", "", default, TextStyles.Soft, "icon/lock", 34, 310);
        panel.goExistGrp = panel.Object.Group("goExistGrp");
        panel.goNoneExistGrp = panel.Object.Group("goNoneExistGrp");
        // The panel's name also picks the icon, so "Reel" leads to "icon/reel"; a new name needs
        // an icon to match.
        panel.goEquipGrp = panel.goExistGrp.Button("220_rod_equp_btn", "", (EquipX, ButtonY), ButtonSkins.Coral, 232, 92, "icon/" + name.ToLowerInvariant())
            .Says(static texts => texts.GetStore_Equip(6)).Object;
        panel.goEquipGrp.Get<Button>()!.Pressed = screen.OnclickEquip;
        // Shares its spot with the equip button. ShowEquipped in InvenPanel turns on exactly one
        // of the two.
        panel.goEquippedGrp = panel.goExistGrp.Sprite("goEquippedGrp", "notice/leaf", (EquipX, ButtonY), 228, 84).Object;
        panel.goEquippedGrp.IconText("labEquipped", "", default, TextStyles.Good with { Size = 22 }, "icon/done", 40, 200).Label.Says(static texts => texts.GetStore_Equip(5));
        panel.Tween_Equip_grp = GearEffects.BuildEquip(panel.Object, (0, CardY));
        return panel;
    }

    static void BuildWear(InvenWorkshop panel)
    {
        // Holds only what makes sense for an owned piece. The durability labels stay outside it,
        // because ShowWear still tells the maximum for a piece that isn't owned.
        var owned = panel.OnCard.Object.Group("Owned");
        panel.OnCard.Object.Label("labDuration", "", (-154, -120), TextStyles.Soft with { Size = 16 }, 170, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(8));
        panel.labDur = panel.OnCard.Object.Label("labDur", "", (154, -120), TextStyles.Value with { Size = 16 }, 130, align: TextAlign.Right);
        panel.DurBar = owned.Bar("DurBar", (0, -138), 308, 13, "amber", "bar/sand");
        owned.Label("labCopies", "", (-154, -161), TextStyles.Soft with { Size = 16 }, 150, align: TextAlign.Left).Says(static texts => texts.GetSpareCopies());
        panel.countBar = owned.Bar("countBar", (54, -161), 92, 11, "leaf", "bar/sand");
        panel.labCount = owned.Label("labCount", "", (154, -161), TextStyles.Value with { Size = 16 }, 50, align: TextAlign.Right);
    }

    static void BuildNextLevel(InvenWorkshop panel, SceneObject card)
    {
        // Everything about the next level hangs under this sprite, so ShowNextLevel can hide it
        // all at once for a fully upgraded piece.
        panel.goCanUpgrade = card.Sprite("goCanUpgrade", "notice/sun", (0, -64), 550, 58).Object;
        panel.goCanUpgrade.Label("Title", "", (-258, 0), TextStyles.Soft, 140, align: TextAlign.Left).Says(static texts => texts.GetStore_Equip(42));
        panel.labNextLevel = panel.goCanUpgrade.Label("labNextLevel", "", (16, 0), TextStyles.Body, 270);
        panel.labPlusGotchaPoint = panel.goCanUpgrade.IconText("labPlusGotchaPoint", "", (212, 0), TextStyles.Value with { Size = 19 }, "icon/gotcha", 32, 96);
    }

    public static Label Bonus(SceneObject card, (float, float) at, float height)
    {
        var notice = card.Sprite("Bonus", "notice/sun", at, 550, height).Object;
        notice.Icon("Star", "icon/star", (-240, 0), 40);
        return notice.Label("labBonusValue", "", (20, 0), TextStyles.Body with { Size = 20 }, 440, height - 10);
    }

    /// <summary>
    /// A button and its price are given the same place, which keeps them in one column even when
    /// the pitch changes.
    /// </summary>
    static Button Small(this SceneObject group, string name, string color, string icon, float place, Func<UI_SystemFont, string> text, Action<SceneObject> pressed,
        float width = SmallWidth)
    {
        var button = group.Tile(name, "", (FirstSmall + place * SmallPitch, ButtonY), color, icon, width, 92).Says(text);
        button.Pressed = pressed;
        return button;
    }

    /// <summary>Stands below its button.</summary>
    static IconText Price(this SceneObject group, string name, float place, string icon = "icon/coin") =>
        group.IconText(name, "", (FirstSmall + place * SmallPitch, PriceY), TextStyles.Value with { Size = 18 }, icon, 26, SmallWidth);

    /// <summary>
    /// PingPong runs the alpha from 0.35 to 1 and back, 0.6 each way, so the glow doesn't jump at
    /// the end of a round.
    /// </summary>
    static void Pulse(SceneObject glow)
    {
        var pulse = glow.Add<TweenAlpha>();
        (pulse.From, pulse.To, pulse.Duration, pulse.Loop) = (0.35f, 1, 0.6f, TweenLoop.PingPong);
    }
}
