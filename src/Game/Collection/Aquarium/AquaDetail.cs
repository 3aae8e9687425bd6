/*
 * Shows one fish large, with its weight, growth, price and action buttons. SetDetail stores the
 * fish and opens the panel, and Show fills it in. From then on Update watches the clock: a new
 * second redraws only the timer part, while a fish that grows up or a gift that starts or lapses
 * goes to AquariumUI.Refresh, which calls Show here again. Clicks are passed on to AquariumUI
 * together with the stored fish.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>One fish of the aquarium, large: what it weighs, what it will weigh and bring.</summary>
public sealed class AquaDetail : Component
{
    AquaSlotData mAquaData = new();
    /// <summary>
    /// What the last Show drew. IsGrown and HasGift are worked out from the clock at each reading,
    /// so Update needs these to notice a change.
    /// </summary>
    bool wasGrown, hadGift;
    /// <summary>
    /// The second last drawn, so that the texts are rewritten once a second and not on every frame.
    /// </summary>
    long shownSeconds;

    ModelView FishPoint = null!;
    Sprite FishGrade = null!;
    Label labFishName = null!, labTimer = null!, labGiftTimer = null!;
    IconText labGrowType = null!, labPrice = null!;
    ProgressBar Gauge = null!;
    Label labWeightBaseValue = null!, labWeightMaxValue = null!;
    AquaButtons buttons = null!;

    static AquariumUI Aquarium => AquariumUI.Instance!;

    public static AquaDetail Build(SceneObject root)
    {
        var panel = root.Group("AquaDetail");
        var detail = panel.Add<AquaDetail>();
        // AquariumUI reads this object's own active flag to know whether the detail is open, so it
        // has to start hidden.
        panel.SetActive(false);
        detail.FishPoint = panel.Group("FishPoint", (0, 190)).Add<ModelView>();
        detail.FishPoint.SetSize(560, 330);
        detail.FishPoint.IsAlive = true;
        panel.Sprite("Sheet", "page", (0, -250), 620, 440);
        detail.FishGrade = panel.Icon("FishGrade", "grade_e", (-254, -78), 62);
        detail.labFishName = panel.Label("labFishName", "", (-210, -76), TextStyles.Head, 300, align: TextAlign.Left);
        detail.labGrowType = panel.IconText("labGrowType", "", (194, -76), TextStyles.Soft, "icon/energy", 32, 190);
        detail.Gauge = panel.Bar("Gauge", (0, -132), 560, 30, "sky", "bar/sand");
        detail.labTimer = panel.Label("labTimer", "", (0, -131), TextStyles.BodyOver);
        detail.labWeightBaseValue = Fact(panel, "Weight", -186, "icon/scale", static texts => texts.GetFishTank(6));
        detail.labWeightMaxValue = Fact(panel, "WeightMax", 0, "icon/up", static texts => texts.GetFishTank(6));
        var price = panel.Card("Price", (186, -200), 178, 72).Object;
        price.Label("Caption", "", (0, 17), TextStyles.Caption with { Size = 15 }, 160).Says(static texts => texts.GetAqua(8));
        detail.labPrice = price.IconText("labPrice", "", (0, -12), TextStyles.Value, "icon/coin", 36, 150);
        detail.buttons = AquaButtons.Build(panel, (0, -330), detail.OnClickDetail, withDetail: false);
        // Level with the gift button: the group's -330 and the button's -42 make -372. The text
        // ends at x -24, its right edge being -64 + 40.
        detail.labGiftTimer = panel.Label("labGiftTimer", "", (-64, -372), TextStyles.Caption with { Size = 16 }, 80, align: TextAlign.Right);
        return detail;
    }

    static Label Fact(SceneObject panel, string name, float x, string icon, Func<UI_SystemFont, string> caption)
    {
        var card = panel.Card(name, (x, -200), 178, 72).Object;
        card.Icon("Icon", icon, (-62, 1), 42);
        card.Label("Caption", "", (-34, 16), TextStyles.Caption with { Size = 15 }, 112, align: TextAlign.Left).Says(caption);
        return card.Label("Value", "", (-34, -10), TextStyles.Value with { Size = 20 }, 114, align: TextAlign.Left);
    }

    public void SetDetail(AquaSlotData fish)
    {
        mAquaData = fish;
        Object.SetActive(true);
        Show();
    }

    public void Show()
    {
        var (fish, texts) = (mAquaData, Texts);
        var species = GlobalData.Instance().GetFishLoadPathFromID(fish.f_id)!;
        (FishPoint.Model, FishPoint.Rotation) = (species.prefabPath, species.fishAlbumRotation);
        FishGrade.Name = GlobalData.getGradeSmallIconName(fish.f_grade);
        labFishName.Text = texts.getFishName(fish.f_id);
        (labGrowType.Icon.Name, labGrowType.Text) = fish.IsFast ? ("icon/energy", texts.GetAqua(6)) : ("icon/clock", texts.GetAqua(5));
        Gauge.Foreground!.Name = fish.IsFast ? "liquid/sun" : "liquid/sky";
        var weight = float.Parse(fish.f_base_we);
        labWeightBaseValue.Text = WithUnit(weight);
        // The weight to expect when grown is the base weight times a factor that depends on
        // whether the fish is a fast one.
        labWeightMaxValue.Text = WithUnit(weight * AquariumRules.Growth(fish.IsFast));
        (labPrice.Icon.Name, labPrice.Text) = (fish.PriceIcon, GlobalData.Amount(fish.Price));
        (wasGrown, hadGift) = (fish.IsGrown, fish.HasGift);
        // This comes before SetTimer, which reads from the gift button's visibility whether to
        // show the gift's countdown.
        buttons.Show(fish);
        SetTimer();
    }

    public override void Update()
    {
        // Nothing changes by the clock after that: a grown fish has no countdown, and HasGift is
        // false for it. Show sets the flag anew for the next fish.
        if (wasGrown)
            return;
        // Refresh leads back to Show, which stores the new state, so each change is handled once
        // and not on every frame.
        if (mAquaData.IsGrown || mAquaData.HasGift != hadGift)
            Aquarium.Refresh();
        else if (mAquaData.SecondsLeft != shownSeconds)
            SetTimer();
    }

    void OnClickDetail(SceneObject button)
    {
        // There is no case for the detail button, as this view builds its buttons without one.
        switch (button.Name)
        {
            case "11_QuickBtn": Aquarium.ClickQuickDone(mAquaData); break;
            case "11_DoneBtn": Aquarium.ClickDone(mAquaData, button); break;
            case "13_Gift_btn": Aquarium.ClickReward(mAquaData); break;
            case "11_LockBtn": Aquarium.ClickLockSlot(mAquaData); break;
        }
    }

    void SetTimer()
    {
        shownSeconds = mAquaData.SecondsLeft;
        // The part of the growing time that is over: with 25 of 100 minutes left it is 1 - 25 /
        // 100 = 0.75.
        Gauge.Value = mAquaData.Growth;
        // The end passed on is a second later than the real one. With 400 ms to go the fish isn't
        // grown yet, and 1400 ms still hold a whole second to show.
        labTimer.Text = mAquaData.IsGrown ? "" : GlobalData.getReminTimeHHMMSS(mAquaData.end_time + 1000);
        // A minute is added here for the same reason: 30 seconds before the gift, the time passed
        // on is 90 seconds away. The text is blank unless the button shows and the gift is still
        // to come.
        labGiftTimer.Text = buttons.Gift.Object.ActiveSelf && mAquaData.WillHaveGift ? GlobalData.getReminTimeHHMM(mAquaData.b1_start_time + 60000) : "";
        // The price to finish depends on the seconds left, so it has to be redrawn along with
        // them.
        buttons.ShowQuickPrice(mAquaData);
    }

    static string WithUnit(float weight) => $"{VeskUI_Control.GetWeightText(weight)} {Hub.m_SourceTextData.GetLbs()}";
}
