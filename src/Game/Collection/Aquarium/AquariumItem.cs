/*
 * Fills a row of the aquarium list and passes its clicks on to AquariumUI. AquariumUI.ShowSlot
 * calls one of the three SetItem methods, each of which picks the form to show through Show. While
 * a growing fish is in the row, Update redraws the timer each second and asks for a full Refresh
 * when the fish grows up or its gift starts or lapses.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A place in the aquarium: with a fish in it, free, or still to be bought.</summary>
public sealed partial class AquariumItem : Component
{
    /// <summary>
    /// Null unless the row shows a fish. The fish buttons lie inside goFront, which is active only
    /// with a fish, and the click handler relies on that.
    /// </summary>
    AquaSlotData? mAquaSlotData;
    bool wasGrown, hadGift;
    long shownSeconds;

    static AquariumUI Aquarium => AquariumUI.Instance!;

    public void SetItemNoOpen(int price)
    {
        Show(goNotOpen, null);
        AddSlot.Caption().Text = GlobalData.Amount(price);
    }

    public void SetItemEmpty() => Show(goEmpty, null);

    public void SetItemInfo(AquaSlotData fish)
    {
        Show(goFront, fish);
        var species = GlobalData.Instance().GetFishLoadPathFromID(fish.f_id)!;
        (FishPoint.Model, FishPoint.Rotation) = (species.prefabPath, species.fishAlbumRotation);
        infish_FishGrade.Name = GlobalData.getGradeSmallIconName(fish.f_grade);
        infish_labFishName.Text = Texts.getFishName(fish.f_id);
        infish_EnergyIcon.SetActive(fish.IsFast);
        infish_Gauge.Foreground!.Name = fish.IsFast ? "liquid/sun" : "liquid/sky";
        infish_goComplete.SetActive(fish.IsGrown);
        (infish_labPrice.Icon.Name, infish_labPrice.Text) = (fish.PriceIcon, GlobalData.Amount(fish.Price));
        (wasGrown, hadGift) = (fish.IsGrown, fish.HasGift);
        buttons.Show(fish);
        SetTimer(fish);
    }

    public override void Update()
    {
        // The test for a fish comes first, since wasGrown may still be that of an earlier fish;
        // SetItemInfo sets it anew.
        if (mAquaSlotData is not { } fish || wasGrown)
            return;
        // The whole screen is refreshed and not just this row, because the sell-all button and the
        // red dot are brought up to date there too.
        if (fish.IsGrown || fish.HasGift != hadGift)
            Aquarium.Refresh();
        else if (fish.SecondsLeft != shownSeconds)
            SetTimer(fish);
    }

    public void OnClickBtn(SceneObject button)
    {
        switch (button.Name)
        {
            case "11_AddSlotBtn": Aquarium.ClickOpenSlot(); break;
            case "11_QuickBtn": Aquarium.ClickQuickDone(mAquaSlotData!); break;
            // The button goes along because the money flies from its position.
            case "11_DoneBtn": Aquarium.ClickDone(mAquaSlotData!, button); break;
            case "13_Gift_btn": Aquarium.ClickReward(mAquaSlotData!); break;
            case "11_LockBtn": Aquarium.ClickLockSlot(mAquaSlotData!); break;
            case "11_DetailBtn": Aquarium.ClickDetail(mAquaSlotData!); break;
        }
    }

    void Show(SceneObject form, AquaSlotData? fish)
    {
        mAquaSlotData = fish;
        foreach (var one in (SceneObject[])[goFront, goEmpty, goNotOpen])
            one.SetActive(one == form);
    }

    void SetTimer(AquaSlotData fish)
    {
        shownSeconds = fish.SecondsLeft;
        infish_Gauge.Value = fish.Growth;
        // With the added second, a fish that has 400 ms left still gets a time of 1400 ms, and the
        // text goes blank only when it is grown.
        infish_labTimer.Text = fish.IsGrown ? "" : GlobalData.getReminTimeMMSS(fish.end_time + 1000);
        buttons.ShowQuickPrice(fish);
    }
}
