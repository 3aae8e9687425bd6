using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Spans the top of a fish's result and praises the catch. Rare fish have one of their own, and golden ones too.</summary>
public sealed class CatchRibbon : Component
{
    Sprite band = null!;
    Label headline = null!;

    public static CatchRibbon Build(SceneObject panel)
    {
        var ribbon = panel.Group("Ribbon", (0, 402)).Add<CatchRibbon>();
        ribbon.band = ribbon.Object.Sprite("Band", "ribbon/coral", default, 516, 100);
        ribbon.headline = ribbon.Object.Label("Headline", "", (0, 12), TextStyles.Banner, 360);
        return ribbon;
    }

    public void Show(int fish)
    {
        var color = !GlobalData.IsPride(fish) ? "coral" : GlobalData.IsRareFish(fish) ? "grape" : "sun";
        band.Name = "ribbon/" + color;
        Palette.TryGet(color, out var paint);
        headline.Style = TextStyles.BannerOn(paint) with { Size = 42 };
        headline.Text = Texts.GetResult(6);
    }

    public void ShowRelease() => headline.Text = Texts.GetBattle_Pause(23);
}
