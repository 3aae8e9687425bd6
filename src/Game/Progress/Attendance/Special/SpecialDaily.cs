/*
 * Shows the seven special presents and stamps the day that is due. Open loads the window that
 * Build lays out, marks the days before today without effect and lets today's stamp come down; its
 * landing sets aniDone, which the back key waits for. A press on a cell fills the one hidden
 * reward popup and shows it. The presents and their counts are fixed in BuildItems.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Seven special presents for seven days. A press shows one large; they come by mail.</summary>
public sealed class SpecialDaily : Component, IBackKey
{
    const int Columns = 4;
    const float Pitch = 136, CellWidth = 128, CellHeight = 180;
    /// <summary>
    /// These ids serve twice, as the reward for the icon and as the key for the name.
    /// </summary>
    const int Rod = 109, Line = 209, Lure = 340;
    const int MembershipHours = 3;

    SpecialDailyItem[] items = [];
    SceneObject rewardPopup = null!;
    RewardIconMgr reward = null!;
    Label rewardName = null!;

    /// <summary>Today's stamp has landed; before that, the back key does nothing.</summary>
    bool aniDone;

    [Template("Assets/AB_Prefab/Popup2/SpecialDaily")]
    static SceneObject Build()
    {
        var window = Ui.Window("SpecialDaily", 600, 640, color: "rose");
        var daily = window.Add<SpecialDaily>();
        window.Title().Says(static texts => texts.GetSpecialDaily(3));
        window.Label("info", "", (0, 224), TextStyles.Soft with { Size = 20 }, 520).Says(static texts => texts.GetSpecialDaily(2));
        daily.BuildItems(window);
        window.Label("checkYourMailbox", "", (0, -198), TextStyles.Body, 520).Says(static texts => texts.GetSpecialDaily(5));
        window.Button("ConfirmBtn", "", (0, -260), ButtonSkins.Green, 240, 68).Says(static texts => texts.GetOK()).Pressed = daily.OnBtn;
        daily.BuildRewardPopup(window);
        return window;
    }

    /// <param name="today">The day that is stamped now, from 1.</param>
    public static void Open(int today)
    {
        // Folder and name together make the path in Build's Template attribute, so they must
        // change together.
        var daily = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "SpecialDaily", Hub.UI_Root_prefab_Popup).Get<SpecialDaily>()!;
        for (var i = 0; i < daily.items.Length; i++)
            daily.items[i].SetAlreadyChecker(i < today - 1);
        // Today is held within the cells: 9 stamps the seventh, 0 the first. For day 3, cells 0
        // and 1 already stand stamped and cell 2 comes down.
        daily.items[Math.Clamp(today, 1, daily.items.Length) - 1].EnableChecker(() => daily.aniDone = true);
    }

    public void OpenRewardPopup(SceneObject cell)
    {
        var item = cell.Get<SpecialDailyItem>()!;
        reward.SetIcon(item.RewardID, item.Count);
        rewardName.Text = item.Name;
        rewardPopup.SetActive(true);
    }

    /// <summary>
    /// Serves both buttons and tells them apart by name: PopupXBtn hides the reward popup for later
    /// use, any other sender closes the whole window.
    /// </summary>
    public void OnBtn(SceneObject button)
    {
        if (button.Name == "PopupXBtn")
            rewardPopup.SetActive(false);
        else
            Objects.Destroy(Object);
    }

    public bool CheckBackKey()
    {
        if (aniDone)
            Objects.Destroy(Object);
        return true;
    }

    /// <summary>Four days in the first row, three in the second.</summary>
    void BuildItems(SceneObject window)
    {
        (int Id, int Count, string Name)[] presents =
        [
            (PrizeIds.Energy, 30, Texts.GetPlayerInfo(15)), (PrizeIds.Membership, MembershipHours, Texts.GetConsumName(PrizeIds.Membership).Replace("{0}", $"{MembershipHours}")),
            (PrizeIds.Coins, 3000, Texts.GetPlayerInfo(14)), (PrizeIds.Bucks, 30, Texts.GetPlayerInfo(13)),
            (Rod, 1, Texts.GetRodName(Rod)), (Line, 1, Texts.GetLineName(Line)), (Lure, 100, Texts.GetLureName(Lure)),
        ];
        items = [.. presents.Select((present, i) =>
        {
            var (row, place) = Math.DivRem(i, Columns);
            // Each row is centred by its own count. Day 6 is i = 5, so row 1 and place 1 of 3, at
            // x = (1 - 1) * 136 = 0 and y = 110 - 190 = -80.
            var inRow = row == 0 ? Columns : presents.Length - Columns;
            var at = ((place - (inRow - 1) / 2f) * Pitch, 110 - row * (CellHeight + 10));
            return SpecialDailyItem.Build(window, i + 1, at, (CellWidth, CellHeight), present.Id, present.Count, present.Name);
        })];
        // The item sits on the same object as the sprite, so OpenRewardPopup can get it from the
        // object pressed.
        foreach (var item in items)
            (item.Object.Get<Sprite>()!.TakesInput, item.Object.Get<Sprite>()!.Pressed) = (true, OpenRewardPopup);
    }

    /// <summary>
    /// Built once and hidden; OpenRewardPopup only changes its icon and name.
    /// </summary>
    void BuildRewardPopup(SceneObject window)
    {
        rewardPopup = Ui.Window("rewardPopup", 420, 420, color: "sun");
        rewardPopup.SetParent(window);
        rewardPopup.Title().Says(static texts => texts.GetSpecialDaily(4));
        rewardPopup.CloseButton("PopupXBtn", OnBtn);
        rewardPopup.Rays("Rays", (0, 10), 260);
        reward = RewardIconMgr.Build(rewardPopup, "rewardIcon", (0, 20), 150);
        rewardName = rewardPopup.Label("rewardName", "", (0, -138), TextStyles.Head, 380);
        rewardPopup.SetActive(false);
    }
}
