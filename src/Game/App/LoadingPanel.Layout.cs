/*
 * Builds the loading screen in code: a dark ground with water, rings and a float, and three tip
 * cards on top. GameMain.ChangeScene asks for a copy by its path and then starts the LoadingFade
 * on the root, which changes the alpha of the Dark area. LoadingTip, on the same root, fills the
 * labels wired up here and chooses which cards show.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

static class LoadingPanel
{
    const float RingTime = 1.6f;

    /// <summary>One for each item tip, in the order of the texts.</summary>
    static readonly string[] ItemTipIcons =
        ["gear_pack", "gotcha", "friend", "coin", "energy", "bucks", "line_guard", "scent", "clover", "rod_power", "lure", "rod"];

    /// <summary>
    /// The path must equal the folder and name that GameMain joins in LoadABPrefab, which throws
    /// when no template matches.
    /// </summary>
    [Template("Assets/AB_Prefab/UI/LoadingPanel")]
    static SceneObject Build()
    {
        var root = MainScene.Layer(null, "LoadingPanel", MainScene.LoadingLayer);
        var fade = root.Add<LoadingFade>();
        fade.sprBg = root.Area("Dark", default, Screen.Width, Screen.Height);
        var picture = fade.sprBg.Object;
        picture.Sprite("Water", "water", default, Screen.Width, Screen.Height);
        picture.Sprite("Glow", "glow/sea", (0, 130), 520, 520);
        // Two rings start half a period apart, at 0 and 0.8 seconds, so one is midway when the
        // other begins.
        for (var i = 0; i < 2; i++)
            Ring(picture, i * RingTime / 2);
        // At strength 1.5 FloatSway bobs 10.5 units up and down and tilts by up to 9.
        picture.Icon("Float", "float", (0, 130), 190).Object.Add<FloatSway>().Strength = 1.5f;
        BuildTips(picture, root.Add<LoadingTip>());
        return root;
    }

    static void BuildTips(SceneObject picture, LoadingTip tip)
    {
        var normal = Card(picture, "Normal", 140, out var caption);
        // Taken over at once, because the next Card call overwrites caption.
        tip.Label_Tip = caption;
        tip.spTip_Normal = normal.Label("spTip_Normal", "", (0, -4), TextStyles.Body with { Size = 24 }, 500, 100);
        var item = Card(picture, "Item", 190, out caption);
        tip.Label_Tip2 = caption;
        item.Sprite("Well", "inset", (-198, -18), 108, 108);
        // All icons share one spot; LoadingTip switches on the one whose index equals the tip's
        // number.
        tip.Item_Icon = [.. ItemTipIcons.Select(icon => item.Icon(icon, "icon/" + icon, (-198, -18), 84).Object)];
        tip.spTip_Item_Name = item.Label("spTip_Item_Name", "", (-128, 24), TextStyles.Head with { Size = 23 }, 370, align: TextAlign.Left);
        tip.spTip_Item = item.Label("spTip_Item", "", (-128, -32), TextStyles.Body, 370, 74, TextAlign.Left);
        var champion = ChanpionRankItem.Build(540);
        champion.SetParent(picture);
        // their gear would open behind the loading screen
        champion.Get<ChanpionRankItem>()!.Person.Card.TakesInput = false;
        champion.LocalPosition = new(0, -350, 0);
        tip.labLastWeekChamps = champion.Label("labLastWeekChamps", "", (0, 56), TextStyles.BodyOver with { Size = 20 }, 480);
        // LoadingTip goes by position: 0 is the normal tip, 1 the item tip, 2 the champion.
        tip.Tip_Group = [normal, item, champion];
    }

    static SceneObject Card(SceneObject picture, string name, float height, out Label caption)
    {
        var card = picture.Card(name, (0, -160), 540, height).Object;
        // Half the height puts the band's centre on the card's top edge, at 70 for a height of
        // 140.
        card.Sprite("Band", "chip/coral", (0, height / 2), 110, 34);
        caption = card.Label("Label_Tip", "", (0, height / 2 + 2), TextStyles.ButtonOn(Palette.Coral) with { Size = 20 }, 96);
        return card;
    }

    /// <summary>The float stands in water.</summary>
    static void Ring(SceneObject picture, float delay)
    {
        var ring = picture.Sprite("Ring", "ripple", (0, 60), 250, 90);
        // Hidden until its tween starts; otherwise the delayed ring would stand there at full
        // strength.
        ring.Alpha = 0;
        var (growth, fade) = (ring.Object.Add<TweenScale>(), ring.Object.Add<TweenAlpha>());
        (growth.From, growth.To) = (new(0.6f, 0.6f, 1), new(1.6f, 1.6f, 1));
        (fade.From, fade.To) = (0.5f, 0);
        // Equal times keep growth and fade in step, so the ring jumps back to its small size just
        // when it has faded out.
        foreach (var tween in (Tween[])[growth, fade])
            (tween.Duration, tween.Delay, tween.Loop) = (RingTime, delay, TweenLoop.Loop);
    }
}
