using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>Gear that has just been received, outside a draw: shown large, with how it brings the next upgrade nearer.</summary>
public sealed class GetItemUI : Component, IBackKey
{
    const int FirstLine = 200, FirstLure = 300;
    const float Opening = 0.35f, BarTime = 0.15f;

    Label name = null!, itemCountLabel = null!, labCount = null!;
    StarRow starSprites = null!;
    ProgressBar itemCountProgressBar = null!;
    SceneObject goNewCong = null!, goButton = null!;

    static Inventory Inventory => Player.Instance.inventory;

    [Template("Assets/AB_Prefab/Popup2/Get_Item")]
    static SceneObject Build()
    {
        var window = Ui.PlainWindow("Get_Item", 500, 560);
        var result = window.Add<GetItemUI>();
        window.Rays("Rays", (0, 112), 420);
        result.goNewCong = window.Sprite("goNewCong", "chip/leaf", (-170, 232), 90, 34).Object;
        result.goNewCong.Label("Label", "", (0, 1), TextStyles.ButtonOn(Palette.Leaf) with { Size = 18 }, 80).Says(static texts => texts.GetStore_Equip(24));
        result.name = window.Label("equipName", "", (0, -42), TextStyles.Head, 430);
        result.starSprites = window.Stars("starSprites", (0, -78), 30);
        result.itemCountLabel = window.Label("itemCountLabel", "", (0, -116), TextStyles.Value);
        result.itemCountProgressBar = window.Bar("itemCountProgressBar", (-30, -154), 260, 14, "leaf", "bar/sand");
        result.labCount = window.Label("labCount", "", (150, -154), TextStyles.Value with { Size = 18 }, 90);
        var button = window.Button("OK_btn", "", (0, -216), ButtonSkins.Green, 220, 68).Says(static texts => texts.GetPopup_Reward(3));
        (button.Pressed, result.goButton) = (result.OnClickOK, button.Object);
        return window;
    }

    /// <summary>The piece is the player's from now on.</summary>
    /// <param name="lIndex">The server's row.</param>
    public static void GetItem(int itemID, long lIndex, int itemCount) =>
        AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "Get_Item", VeskUI_Control.instance.UI_Root_prefab_Popup).Get<GetItemUI>()!.Show(itemID, lIndex, itemCount);

    /// <summary>Not before everything has been seen.</summary>
    public bool CheckBackKey()
    {
        if (goButton.ActiveSelf)
            OnClickOK(goButton);
        return true;
    }

    void Show(int id, long row, int count)
    {
        itemCountLabel.Text = VeskUI_Control.instance.m_SourceTextData.GetGotchaTime("GaeCount").Replace("{0}", $"{count}");
        var (isNew, model) = id < FirstLure ? AddCopies(id, row, count) : AddLures(id, row, count);
        GearCard.ShowGear(Object, id, model, (0, 112), 360, 230);
        goNewCong.SetActive(isNew);
        goButton.SetActive(false);
        Tweens.Later(Object, Opening + BarTime, () => goButton.SetActive(true));
    }

    (bool IsNew, string Model) AddCopies(int id, long row, int count)
    {
        GearData gear = id < FirstLine ? Inventory.GetRodDataFromID(id)! : Inventory.GetLineDataFromID(id)!;
        var (isNew, before, need) = (!gear.IsOwned, gear.curCount, GearData.GetNextCount(gear.upgradeLevel));
        if (gear is RodData rod)
        {
            Inventory.AddRodByID(id, row, count);
            ShowName(rod.RodName_lang, rod.RodGrade);
        }
        else
        {
            Inventory.AddLineByID(id, row, count);
            ShowName(((LineData)gear).LineName_lang, ((LineData)gear).LineGrade);
        }
        labCount.Text = $"{gear.curCount} / {need}";
        itemCountProgressBar.Value = Share(before);
        Tweens.Value(Object, Share(before), Share(gear.curCount), value => itemCountProgressBar.Value = value, new(BarTime, Opening));
        return (isNew, gear.abPrefabPath);

        float Share(int copies) => MathF.Min((float)copies / need, 1);
    }

    (bool IsNew, string Model) AddLures(int id, long row, int count)
    {
        var lure = Inventory.GetLureDataFromID(id)!;
        var isNew = !lure.IsOwned;
        Inventory.AddLureByID(id, row, count);
        ShowName(lure.LureName_lang, lure.LureGrade);
        itemCountProgressBar.Object.SetActive(false);
        labCount.Object.SetActive(false);
        return (isNew, lure.abPrefabPath);
    }

    void ShowName(string text, int stars)
    {
        name.Text = text;
        starSprites.Show(stars);
    }

    void OnClickOK(SceneObject button)
    {
        Objects.DestroyNow(Object);
        if (SpecialPackageMgr.Instance is { rewardAfterBuy: true } package)
            package.GetPackageItem();
    }
}
