using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

static class LoadingPanel
{
    /// <summary>One for each item tip, in the order of the texts.</summary>
    static readonly string[] ItemTipIcons =
        ["gear_pack", "gotcha", "friend", "coin", "energy", "bucks", "line_guard", "scent", "clover", "rod_power", "lure", "rod"];

    [Template("Assets/AB_Prefab/UI/LoadingPanel")]
    static SceneObject Build()
    {
        var root = MainScene.Layer(null, "LoadingPanel", MainScene.LoadingLayer);
        var fade = root.Add<LoadingFade>();
        fade.sprBg = root.Area("Dark", default, Screen.Width, Screen.Height);
        var picture = fade.sprBg.Object;
        picture.Sprite("Water", "water", default, Screen.Width, Screen.Height);
        picture.Sprite("Glow", "glow/sea", (0, 150), 420, 420);
        picture.Icon("Float", "float", (0, 150), 150).Object.Add<FloatSway>();
        BuildTips(picture, root.Add<LoadingTip>());
        return root;
    }

    static void BuildTips(SceneObject picture, LoadingTip tip)
    {
        picture.Sprite("Card", "card", (0, -160), 540, 190);
        var normal = picture.Group("Normal", (0, -160));
        tip.Label_Tip = Caption(normal);
        tip.spTip_Normal = normal.Label("spTip_Normal", "", (0, -8), TextStyles.Body with { Size = 20 }, 480, 110);
        var item = picture.Group("Item", (0, -160));
        tip.Label_Tip2 = Caption(item);
        item.Sprite("Well", "inset", (-198, -18), 108, 108);
        tip.Item_Icon = [.. ItemTipIcons.Select(icon => item.Icon(icon, "icon/" + icon, (-198, -18), 84).Object)];
        tip.spTip_Item_Name = item.Label("spTip_Item_Name", "", (-128, 24), TextStyles.Head with { Size = 23 }, 370, align: TextAlign.Left);
        tip.spTip_Item = item.Label("spTip_Item", "", (-128, -32), TextStyles.Body, 370, 74, TextAlign.Left);
        var champion = ChanpionRankItem.Build(540);
        champion.SetParent(picture);
        champion.LocalPosition = new(0, -350, 0);
        tip.labLastWeekChamps = champion.Label("labLastWeekChamps", "", (0, 56), TextStyles.BodyOver with { Size = 20 }, 480);
        tip.Tip_Group = [normal, item, champion];
    }

    static Label Caption(SceneObject group)
    {
        group.Sprite("Band", "chip/coral", (0, 94), 110, 34);
        return group.Label("Label_Tip", "", (0, 96), TextStyles.ButtonOn(Palette.Coral) with { Size = 20 }, 96);
    }
}
