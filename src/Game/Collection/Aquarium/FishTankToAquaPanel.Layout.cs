/*
 * Lays out the window that asks how the fish just caught shall grow. Build makes the frame with
 * the close and advert buttons; SetInfo then adds one card for the normal and one for the fast
 * way, worked out from the current catch. The buttons share OnClickBtn, which tells them apart by
 * object name, so a name changed here must change there too.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class FishTankToAquaPanel
{
    const int Hours = 1, Minutes = 2, Seconds = 3;

    [Template("Assets/AB_Prefab/Popup2/FishTank_ToAqua")]
    static SceneObject Build()
    {
        var window = Ui.Window("FishTank_ToAqua", 596, 560, Texts.GetAqua(9));
        var panel = window.Add<FishTankToAquaPanel>();
        window.CloseButton("30_back_btn", panel.OnClickBtn);
        var film = window.Button("20_ADGrowBtn", Hub.m_SourceTextData.Pair(Texts.GetAqua(6), Texts.GetMembership(12)), (0, -212), ButtonSkins.Yellow, 420, 64, "sign/play");
        film.Pressed = panel.OnClickBtn;
        // The lesson gives its growth away, so the film is hidden then. Whether one is ready is
        // read once, while the window is built.
        film.Object.SetActive(!IsLesson);
        film.IsDisabled = !AdManager.Instance!.GetIsReady(true);
        return window;
    }

    /// <summary>For the fish on the screen.</summary>
    public void SetInfo() => Packaged.Make(() =>
    {
        var ways = new SceneObject("Ways");
        BuildGrow(ways, -138, "20_NormalGrowBtn", "icon/clock", 5, isFast: false, AquariumRules.NormalEnergy, ButtonSkins.Green);
        BuildGrow(ways, 138, "20_EnergyGrowBtn", "icon/energy", 6, isFast: true, AquariumRules.FastEnergy, ButtonSkins.Blue);
        return ways;
    }, Object);

    void BuildGrow(SceneObject ways, float x, string name, string icon, int title, bool isFast, int energy, ButtonSkin skin)
    {
        // A rare fish shows an amount in bucks that hangs on the way alone; another shows its
        // price now and its price once grown.
        var isRare = FishRules.IsRare(Catch.fishdata.id);
        var (price, money) = isRare
            ? ($"{(isFast ? AquariumRules.RareFastBucks : AquariumRules.RareNormalBucks)}", "icon/bucks")
            : ($"{GlobalData.Amount(Price)}  →  {GlobalData.Amount(AquariumRules.GrownPrice(Price, isFast))}", "icon/coin");
        var card = ways.Card(name + "_Card", (x, 16), 266, 356).Object;
        card.Icon("Icon", icon, (0, 126), 76);
        card.Label("Title", Texts.GetAqua(title), (0, 66), TextStyles.Head with { Size = 23 }, 240);
        card.Label("TimeText", Texts.GetAqua(7), (0, 34), TextStyles.Caption with { Size = 15 }, 240);
        card.Label("Time", Write(AquariumRules.GrowingTime(isRare, isFast, Catch.ExpPoint)), (0, 10), TextStyles.Value, 240);
        card.Label("PriceText", Texts.GetAqua(8), (0, -26), TextStyles.Caption with { Size = 15 }, 240);
        card.IconText("Price", price, (0, -54), TextStyles.Value, money, 36, 240);
        // The gift changes the caption and icon but not the name: the click takes the usual path,
        // and SendAddFishToAqua turns it into LessonGrow.
        var isGift = isFast && IsLesson;
        card.Button(name, isGift ? Texts.GetMembership(12) : $"{energy}", (0, -130), skin, 220, 66, isGift ? "" : "icon/energy").Pressed = OnClickBtn;
    }

    static string Write(TimeSpan time)
    {
        var words = Hub.m_SourceTextData;
        var minutes = $"{time.Minutes:D2}{words.Get_TimeName(Minutes)} {time.Seconds:D2}{words.Get_TimeName(Seconds)}";
        // TotalHours is cut to a whole number because Hours starts again after a day: 26 h 5 min 9
        // s gives 26, 05 and 09. Below one hour that part is left out.
        return time.TotalHours >= 1 ? $"{(int)time.TotalHours}{words.Get_TimeName(Hours)} {minutes}" : minutes;
    }
}
