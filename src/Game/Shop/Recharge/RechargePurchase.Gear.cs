/*
 * Keeps the gear tab of the store up to date. RefreshGearShop asks the server, OnReceiveGearShop
 * stores the offers and shows the tab, and ShowGear draws them together with the timer label that
 * Update writes to. When resetTime has passed, Update asks again, with a pause between attempts
 * held in refreshGearWaitTime.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The gear of the day: copies of a few rods and lines for shells.
public sealed partial class RechargePurchase
{
    const float ReloadPause = 20;

    Result_5023.Result_5023_Inner? gearShopInfo;
    Label? labTimer;
    float refreshGearWaitTime;

    /// <summary>New offers come by themselves; a server that is late is asked again every now and then.</summary>
    public override void Update()
    {
        // The label belongs to the drawn content and may be gone while the field still holds it,
        // hence the check for a living one.
        if (!IsActive || currentTab != GearTab || gearShopInfo is null || labTimer.Alive() is not { } timer)
            return;
        timer.Text = $"{Texts.GetStore_Equip(35)} {GlobalData.getReminTimeHHMMSS(gearShopInfo.resetTime)}";
        if (ServerClock.UtcNowMilliseconds <= gearShopInfo.resetTime)
            return;
        // The wait starts at 0, so the first request leaves as soon as the offers run out; later
        // ones follow after 20 each, counted by GameTime.Delta.
        refreshGearWaitTime -= GameTime.Delta;
        if (refreshGearWaitTime > 0)
            return;
        refreshGearWaitTime = ReloadPause;
        RefreshGearShop(GearTab);
    }

    public void RefreshGearShop(int tab) =>
        Server.Ask(this, 5023, null, reply => OnReceiveGearShop(reply, tab), reply => OnReceiveGearShop(reply, tab));

    /// <summary>The store opens also without its gear.</summary>
    void OnReceiveGearShop(Reply? reply, int tab)
    {
        if (reply is null)
            return;
        if (reply.IsOk)
        {
            gearShopInfo = reply.Read<Result_5023>().data;
            // An answer whose resetTime has already passed keeps the pause running; otherwise old
            // offers would be asked for again at once.
            if (ServerClock.UtcNowMilliseconds <= gearShopInfo.resetTime)
                refreshGearWaitTime = 0;
        }
        Show(tab);
    }

    void ShowGear(SceneObject content)
    {
        labTimer = content.Label("labTimer", "", (0, -14), TextStyles.Soft, 560, 24);
        var draw = content.Sprite("Draw", "notice/sun", (0, -70), 588, 76).Object;
        draw.Icon("Icon", "icon/gotcha", (-252, 0), 50);
        draw.Label("Text", Texts.GetRainbowPoint(1), (-216, 0), TextStyles.Body, 290, 60, TextAlign.Left);
        draw.Button("GoGotcha_btn", "", (182, 0), ButtonSkins.Violet, 196, 54).Says(static texts => texts.GetStringByKey("IconName_9")).Pressed = OnClickGoGotcha;
        // Before the first good answer there is no info: the list is empty, and the tab shows just
        // the timer label and the way to the draw.
        var offers = gearShopInfo?.equip_list ?? [];
        for (var i = 0; i < offers.Count; i++)
            ShopItemGears.Build(content, i, offers[i], gearShopInfo!.s_equip_buy_max, (0, -214 - i * GearPitch));
    }

    static void OnClickGoGotcha(SceneObject button) => Hub.GoGotchaFromStore();
}
