using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class FishTankToAquaPanel
{
    const int Hours = 1, Minutes = 2, Seconds = 3;

    static readonly TimeSpan RareNormalTime = TimeSpan.FromHours(4), RareFastTime = TimeSpan.FromMinutes(90);

    [Template("Assets/AB_Prefab/Popup2/FishTank_ToAqua")]
    static SceneObject Build()
    {
        var window = Ui.Window("FishTank_ToAqua", 596, 560, Hub.m_UI_SystemFont.GetAqua(9));
        var panel = window.Add<FishTankToAquaPanel>();
        window.CloseButton("30_back_btn", panel.OnClickBtn);
        var film = window.Button("20_ADGrowBtn", $"{Hub.m_UI_SystemFont.GetAqua(6)}: {Hub.m_UI_SystemFont.GetMembership(12)}", (0, -212), ButtonSkins.Yellow, 420, 64, "sign/play");
        film.Pressed = panel.OnClickBtn;
        film.IsDisabled = !AdManager.Instance!.GetIsReady(true);
        return window;
    }

    /// <summary>For the fish on the screen.</summary>
    public void SetInfo() => Packaged.Make(() =>
    {
        var ways = new SceneObject("Ways");
        var isRare = GlobalData.IsRareFish(Catch.fishdata.id);
        BuildGrow(ways, -138, "20_NormalGrowBtn", "icon/clock", 5, isRare ? RareNormalTime : TimeSpan.FromMinutes(Exp), 1.5f, isRare ? 2 : 0, NormalEnergy, ButtonSkins.Green);
        BuildGrow(ways, 138, "20_EnergyGrowBtn", "icon/energy", 6, isRare ? RareFastTime : TimeSpan.FromSeconds(Exp * 20), 2, isRare ? 4 : 0, FastEnergy, ButtonSkins.Blue);
        return ways;
    }, Object);

    /// <param name="factor">How much the price grows.</param>
    /// <param name="bucks">What a rare fish brings instead; 0 for a common one.</param>
    void BuildGrow(SceneObject ways, float x, string name, string icon, int title, TimeSpan time, float factor, int bucks, int energy, ButtonSkin skin)
    {
        var texts = Hub.m_UI_SystemFont;
        var card = ways.Card(name + "_Card", (x, 16), 266, 356).Object;
        card.Icon("Icon", icon, (0, 126), 76);
        card.Label("Title", texts.GetAqua(title), (0, 66), TextStyles.Head with { Size = 23 }, 240);
        card.Label("TimeText", texts.GetAqua(7), (0, 34), TextStyles.Caption with { Size = 15 }, 240);
        card.Label("Time", Write(time), (0, 10), TextStyles.Value, 240);
        card.Label("PriceText", texts.GetAqua(8), (0, -26), TextStyles.Caption with { Size = 15 }, 240);
        card.IconText("Price", bucks > 0 ? $"{bucks}" : $"{Price}  →  {(int)MathF.Round(Price * factor)}", (0, -54), TextStyles.Value, bucks > 0 ? "icon/bucks" : "icon/coin", 36, 240);
        card.Button(name, $"{energy}", (0, -130), skin, 220, 66, "icon/energy").Pressed = OnClickBtn;
    }

    static string Write(TimeSpan time)
    {
        var words = Hub.m_SourceTextData;
        var minutes = $"{time.Minutes:D2}{words.Get_TimeName(Minutes)} {time.Seconds:D2}{words.Get_TimeName(Seconds)}";
        return time.TotalHours >= 1 ? $"{(int)time.TotalHours}{words.Get_TimeName(Hours)} {minutes}" : minutes;
    }
}
