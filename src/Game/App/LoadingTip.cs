using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Fills the loading panel: a tip, or what an item is good for, and sometimes one of last week's champions.</summary>
public sealed class LoadingTip : Component
{
    const int NormalTipPercent = 70;

    public SceneObject[] Item_Icon { get; set; } = [];

    /// <summary>The normal tip, the item tip, and (if the layout has it) the champion's row.</summary>
    public SceneObject[] Tip_Group { get; set; } = [];
    public Label spTip_Normal { get; set; } = null!;
    public Label spTip_Item { get; set; } = null!;
    public Label spTip_Item_Name { get; set; } = null!;
    public Label Label_Tip { get; set; } = null!;
    public Label Label_Tip2 { get; set; } = null!;
    public Label? labLastWeekChamps { get; set; }

    public override void Start()
    {
        GameMain.Instance!.LoadingEnd = false;
        Label_Tip.Text = Label_Tip2.Text = Texts.GetPopup_Tip();
        var isNormal = Random.Shared.Next(100) < NormalTipPercent;
        Tip_Group[0].SetActive(isNormal);
        Tip_Group[1].SetActive(!isNormal);
        if (isNormal)
            spTip_Normal.Text = Texts.GetNormalTip();
        else
            ShowItemTip(Texts.GetItemTipRand());
        if (Tip_Group.Length > 2)
            ShowChampion(Tip_Group[2]);
    }

    void ShowItemTip(int tip)
    {
        for (var i = 0; i < Item_Icon.Length; i++)
            Item_Icon[i].SetActive(i == tip);
        spTip_Item.Text = Texts.GetItemTipText(tip);
        spTip_Item_Name.Text = Texts.GetItemTipName(tip);
    }

    void ShowChampion(SceneObject row)
    {
        var champions = Hub.champsTopRanker?.data?.list;
        row.SetActive(champions is { Count: > 0 });
        if (champions is not { Count: > 0 })
            return;
        labLastWeekChamps!.Text = Texts.GetChamp(4);
        row.Get<ChanpionRankItem>()!.SetInfo(champions[Random.Shared.Next(champions.Count)], -1);
    }
}
