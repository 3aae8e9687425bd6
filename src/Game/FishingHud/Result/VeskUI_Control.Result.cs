using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// The screen on which a catch is looked at, and what can be done with it.
public sealed partial class VeskUI_Control
{
    const int Sell = 1, Release = 2, Collect = 3;

    public Class_BattleResult_grp? BattleResult_grp;

    /// <summary>What the player does with the catch: 1 sells, 2 lets go, 3 takes an item, 4 brings it to the aquarium; 0 undecided.</summary>
    public int m_iBattle_Result_index;

    /// <summary>In coins; the server knows it better.</summary>
    public int m_iResultFishPrice;
    public bool m_bIdleZoomOut;

    ItemResult? TempItemResult_frefab;

    /// <summary>Otherwise the record on the screen beats an older one.</summary>
    bool isFirstCatch;

    Dictionary<string, Action>? resultButtons;

    Dictionary<string, Action> ResultButtons => resultButtons ??= new()
    {
        ["2_CATCH_btn"] = () => m_iBattle_Result_index = Sell,
        ["2_RELEASE_btn"] = () => m_iBattle_Result_index = Release,
        ["2_CATCH_Item_btn"] = TakeFind,
        ["3_Aqua_btn"] = OpenToAqua,
        ["10_Share_Btn"] = shareBattleResult,
    };

    public void OnClickBTN_BattleResult(SceneObject go) => ResultButtons[go.Name]();

    /// <summary>Paints the fight's warnings and the result beside the game.</summary>
    public void PrepareFight()
    {
        PaintAhead.Add(Root_grp[RootGauges]!);
        PaintAhead.Add(BattleResult_grp!.Object);
    }

    /// <summary>While a find is lifted, its panel is made.</summary>
    public void CreateItemResultPanel() => TempItemResult_frefab ??=
        AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/UI/", "itemResult_Panel", BattleResult_grp!.ItemResult_Panel_Point).Get<ItemResult>();

    public void ShowBattleResult()
    {
        BattleResult_Init();
        HideWater();
        ShowRoot(RootResult, true);
        var id = FishManager.Instance!.fishId;
        if (id >= FishRules.FirstItem)
            ShowItemResult(id);
        else
            ShowFishResult(GameData.Instance.fishdata, GameData.Instance.FishSize);
    }

    /// <summary>A duel or a time attack goes on with its next fish at once.</summary>
    public void ShowRivalBattleResult()
    {
        BattleResult_Init();
        bResultEnd = true;
    }

    public void ShowBattleResult_End()
    {
        BattleResult_Init();
        ShowRoot(RootResult, false);
        BattleResult_grp!.Tween_Result_fish.Object.SetActive(false);
        BlockCollider(false);
        DestroyItemResultPanel();
    }

    void DestroyItemResultPanel()
    {
        Objects.Destroy(TempItemResult_frefab?.Object);
        TempItemResult_frefab = null;
    }

    void BattleResult_Init()
    {
        BattleResult_grp!.GoNewFishPopup.Close();
        BattleResult_grp.BlockCollider.SetActive(false);
        (bResultEnd, bResultExpEvent, m_iBattle_Result_index) = (false, false, 0);
    }

    /// <summary>The result covers it all: nothing behind it needs to move or to be drawn.</summary>
    void HideWater()
    {
        CameraManager.Instance!.Pause();
        CameraManager.Instance.Object.SetActive(false);
        RodManager.Instance!.Pause();
        MapManager.Instance!.ShowMap(false);
        ShowRoot(RootGauges, false);
        SetButtonView(0);
        BattleUI.Instance!.ResetVipAuto();
    }

    void TakeFind() => TempItemResult_frefab!.Collect(() => m_iBattle_Result_index = Collect);

    void ShowItemResult(int id)
    {
        CreateItemResultPanel();
        TempItemResult_frefab!.Show(id);
        switch (id)
        {
            case FishRules.Can:
                facebook_json.Game_Fish_Catch(0, 0, 0, id, 0, 0, 0, 0, 0, 0, 0);
                GameCenterData.Count(ref GameCenterData.trashCanCount);
                break;
            case FishRules.Pearl:
                facebook_json.Game_Fish_Catch(0, 0, FishRules.PearlBucks, id, 0, 0, 0, 0, 0, 0, 0);
                GameCenterData.Count(ref GameCenterData.pearlCount);
                break;
            case FishRules.TreasureBox:
                // its report goes out when it is opened
                GameCenterData.Count(ref GameCenterData.treasureBox);
                break;
        }
    }

    void ShowFishResult(FishData fish, float size)
    {
        var result = BattleResult_grp!;
        isQuestChecked = m_bResultBtunMoveDone = false;
        result.BlockCollider.SetActive(true);
        result.Tween_Result_fish.Object.SetActive(true);
        result.Ribbon.Show(fish.id);
        result.FishName_Label.Text = fish.Fishname;
        result.Grade.Name = GlobalData.getGradeSmallIconName(fish.level);
        result.FishPoint.Model = $"FS_{fish.id:D3}";
        // it turns to and fro here, so it begins nearer to its side than in the album
        var seen = GlobalData.Instance().GetFishLoadPathFromID(fish.id)?.fishAlbumRotation ?? default;
        result.FishPoint.Rotation = seen with { Y = seen.Y / 2 };
        // heavy ones look it, up to what the screen holds
        result.FishPoint.Scale = MathF.Min(0.85f + size * 0.002f, 1);
        result.Weight_value.Text = WithUnit(size);
        result.GoWorldRank.Object.SetActive(false);
        m_iResultFishPrice = GetFishPrice(fish.id, fish.priceRatio, size);
        result.Btn_Price_Label.Text = GlobalData.Amount(m_iResultFishPrice);
        ShowRecord(fish, size);
        ShowBadges(fish);
        if (m_bIsBattleQuest)
            mainQuest_Mamanger.CheckQuest(selectMapControl.currStage, fish.id, fish.level);
        else
            EndCheckMainQuest();
    }

    /// <summary>Only here the best size changes: until now the catch had to be compared with the old one.</summary>
    void ShowRecord(FishData fish, float size)
    {
        var result = BattleResult_grp!;
        var best = GetPlayer.GetBestFishSize(fish.index);
        var isRecord = IsBestSizeFish(fish.id, size, best);
        result.Tween_Result_fish._isNew = isRecord;
        result.BestWeight_value.Text = fish.id < FirstSpecial ? WithUnit(isRecord ? size : best) : "-";
        if (!isRecord)
            return;
        GetPlayer.SetBestFishSize(fish.index, size);
        isFirstCatch = best == 0;
        result.RecordIcon.Name = isFirstCatch ? "icon/medal_green" : "icon/trophy";
        result.RecordPrize.Icon.Name = isFirstCatch ? "icon/bucks" : "icon/gotcha";
        result.RecordPrize.Text = $"+{(isFirstCatch ? FishRules.FirstCatchBucks : FishRules.RecordShells)}";
        if (isFirstCatch)
            GameCenterData.Count(ref GameCenterData.fishAlbumCount);
    }

    string WithUnit(float size) => $"{GetWeightText(size)} {m_SourceTextData.GetLbs()}";
}
