using System.Collections;
using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Asks how the fish that was just caught shall grow, and brings it to the aquarium.</summary>
public sealed partial class FishTankToAquaPanel : Component, IBackKey
{
    const int Lesson = 2, SentToAquarium = 4, SentMission = 6;
    const int NormalGrow = 0, EnergyGrow = 1, LessonGrow = 2, AdvertGrow = 3;
    const int ShortOfEnergy = 71, BuySlot = 10129, AllTaken = 10130;

    int growType;
    bool isSent;

    public static FishTankToAquaPanel? Instance => Living<FishTankToAquaPanel>.One;

    static VeskUI_Control Hub => VeskUI_Control.instance;
    static GameData Catch => GameData.Instance;
    static int Price => Hub.GetFishPrice(Catch.fishdata.id, Catch.fishdata.priceRatio, Catch.FishSize);

    public void OnClickBtn(SceneObject button)
    {
        switch (button.Name)
        {
            case "30_back_btn": CheckBackKey(); break;
            case "20_NormalGrowBtn": SendAddFishToAqua(NormalGrow); break;
            case "20_EnergyGrowBtn": SendAddFishToAqua(EnergyGrow); break;
            case "20_ADGrowBtn": SendAddFishToAqua(AdvertGrow); break;
        }
    }

    /// <summary>The answer to the question whether another place is bought, or the aquarium opened to make room.</summary>
    public void OnClickPoup(bool bYes)
    {
        if (!bYes)
            return;
        if (AquariumUI.Instance!.CanGrow)
            AquariumUI.Instance.ClickOpenSlot(() => SendAddFishToAqua(growType));
        else
        {
            Objects.Destroy(Object);
            AquariumUI.OpenAquarium();
        }
    }

    /// <summary>A film that was left early brings nothing.</summary>
    public void FinishAD(bool finished)
    {
        if (finished)
            Send();
    }

    public bool CheckBackKey()
    {
        if (!isSent)
            Objects.Destroy(Object);
        return true;
    }

    void SendAddFishToAqua(int type)
    {
        growType = TutorialMgr.Instance!.IsPlayingLesson(Lesson) ? LessonGrow : type;
        var aquarium = AquariumUI.Instance!;
        if (!aquarium.HasRoom)
            Hub.popup_control.ShowGeneralPopup(PopupType.YesNo, aquarium.CanGrow ? BuySlot : AllTaken);
        else if (growType == AdvertGrow && AdManager.Instance!.GetIsReady(true))
            AdManager.Instance.ShowAd(2);
        else if (growType != AdvertGrow && Player.Instance.energy < (growType == NormalGrow ? AquariumRules.NormalEnergy : AquariumRules.FastEnergy))
            Hub.popup_control.ShowGeneralPopup(PopupType.YesNo, ShortOfEnergy);
        else
            Send();
    }

    void Send()
    {
        if (isSent)
            return;
        isSent = true;
        StartRoutine(SendWhenReported());
    }

    /// <summary>The server takes only what it knows to be caught.</summary>
    IEnumerator SendWhenReported()
    {
        yield return Wait.Until(static () => !Hub.facebook_json.IsReportingCatch);
        Hub.facebook_json.Send(new(9002, new Json_9002
        {
            f_id = Catch.fishdata.id,
            f_grade = Catch.fishdata.level,
            f_grow_type = growType,
            f_base_price = Price,
            f_base_we = Catch.FishSize.ToString("F2", CultureInfo.InvariantCulture),
            f_base_exp = Catch.ExpPoint,
        })
        {
            Locks = true, Waits = true, OnReturn = OnCompeteToAqua, OnNoReply = () => isSent = false,
        });
    }

    void OnCompeteToAqua(string text)
    {
        var reply = Json.Read<Result_9002>(text);
        isSent = reply.ret == 1;
        if (!isSent)
        {
            Hub.popup_control.ShowFailed();
            return;
        }
        Player.Instance.energy = reply.data.energy;
        AquariumUI.Instance!.AddFish(reply.data.aqua_list[0]);
        Objects.Destroy(Object);
        Hub.BlockCollider(true);
        Hub.m_iBattle_Result_index = SentToAquarium;
        Hub.mDailyMissionEvent.CheckDailyMission(SentMission);
    }
}

public sealed partial class VeskUI_Control
{
    /// <summary>The catch goes to the aquarium, once the player has said how.</summary>
    void OpenToAqua()
    {
        if (FishTankToAquaPanel.Instance is null && AquariumUI.Instance!.IsKnown)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "FishTank_ToAqua", UI_Root_prefab_Popup).Get<FishTankToAquaPanel>()!.SetInfo();
    }
}
