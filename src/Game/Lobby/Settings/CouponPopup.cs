/*
 * Builds the coupon window and redeems what is typed into it. Submitting the field and pressing
 * the button both lead to Redeem, which sends the trimmed code as request 4105. Success closes the
 * window and shows the presents; a refusal leaves it open so that the code can be corrected.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Takes the code of a coupon and hands out what it brings.</summary>
public sealed class CouponPopup : Component
{
    TextInput couponInput = null!;
    Label trouble = null!;

    [Template("Assets/AB_Prefab/Popup2/Coupon")]
    static SceneObject Build()
    {
        var window = Ui.Window("Coupon", 500, 360, Texts.GetPopup_Setting(21));
        var popup = window.Add<CouponPopup>();
        window.CloseButton("CouponXBtn", _ => Objects.Destroy(window));
        popup.couponInput = window.Field("couponInput", "", (0, 54), 380, 58, 20);
        popup.couponInput.Submitted = _ => popup.Redeem();
        popup.trouble = window.Label("trouble", "", (0, -8), TextStyles.Bad with { Size = 18 }, 420, 46);
        window.Button("CouponInputBtn", Texts.GetStringByKey("Receive_Txt"), (0, -104), ButtonSkins.Green, 230, 72, "icon/gift").Pressed = _ => popup.Redeem();
        return window;
    }

    public override void Start() => TextInput.FocusOn(couponInput);

    bool CheckCouponNumber() => couponInput.Text.Trim().Length > 0;

    void Redeem()
    {
        // Blanks alone count as no code, and nothing is sent.
        if (!CheckCouponNumber())
            return;
        // Cleared before asking, so that an earlier refusal does not stand beside a new attempt.
        trouble.Text = "";
        Server.Ask(this, 4105, new Json_4105 { coupon = couponInput.Text.Trim() }, reply =>
        {
            Objects.Destroy(Object);
            Popups.ShowPresent_030(reply.Read<Result_4004>().GetData);
        }, reply =>
        {
            // Unknown shows text 17 and Used text 18 in the window; another code opens the general
            // failure popup. A null reply shows nothing here.
            if (reply?.Code is Json_4105.Unknown or Json_4105.Used)
                trouble.Text = Texts.GetAccount(reply.Code == Json_4105.Unknown ? 17 : 18);
            else if (reply is not null)
                Popups.ShowFailed();
        });
    }
}
