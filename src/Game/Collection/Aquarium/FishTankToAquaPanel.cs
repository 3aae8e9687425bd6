using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Asks how the fish that was just caught shall grow, and brings it to the aquarium.</summary>
public sealed partial class FishTankToAquaPanel : Component, IBackKey
{
    const int NormalGrow = 0, EnergyGrow = 1, LessonGrow = 2, AdvertGrow = 3;

    int growType;
    bool isSent;

    /// <summary>The guide gives the first growth away.</summary>
    static bool IsLesson => TutorialMgr.Instance?.IsPlayingLesson(LessonRules.Aquarium) == true;

    public static FishTankToAquaPanel? Instance => Living<FishTankToAquaPanel>.One;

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
        if (AquariumUI.Instance!.EmptySlotState() == AquaRoom.ForSale)
            AquariumUI.Instance.ClickOpenSlot(OpenAquaComplete);
        else
        {
            Hub.CloseFishTankToAqua();
            AquariumUI.OpenAquarium();
        }
    }

    /// <summary>The place is bought; the fish may go as the player has chosen.</summary>
    void OpenAquaComplete() => SendAddFishToAqua(growType);

    /// <summary>A film that was left early brings nothing.</summary>
    public void FinishAD(bool finished)
    {
        if (finished)
            Send();
    }

    public bool CheckBackKey()
    {
        if (!isSent)
            Hub.CloseFishTankToAqua();
        return true;
    }

    void SendAddFishToAqua(int type)
    {
        if (isSent)
            return;
        growType = IsLesson ? LessonGrow : type;
        if (AquariumUI.Instance!.EmptySlotState() is var room and not AquaRoom.Free)
            Popups.ShowGeneralPopup(PopupType.YesNo, room == AquaRoom.ForSale ? MessageBook.SlotQuestion : MessageBook.AllSlotsTaken);
        else if (growType == AdvertGrow && AdManager.Instance!.GetIsReady(true))
            AdManager.Instance.ShowAd(2);
        else if (growType != AdvertGrow && Player.Instance.energy < (growType == NormalGrow ? AquariumRules.NormalEnergy : AquariumRules.FastEnergy))
            Popups.ShowGeneralPopup(PopupType.YesNo, MessageBook.EnergyShort);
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
        yield return Wait.Until(static () => !Server.IsReportingCatch);
        Server.Send(new(9002, GetToAquaPacket()) { Locks = true, Waits = true, OnReturn = OnCompeteToAqua, OnNoReply = () => isSent = false });
    }

    Json_9002 GetToAquaPacket() => new()
    {
        f_id = Catch.fishdata.id,
        f_grade = Catch.fishdata.level,
        f_grow_type = growType,
        f_base_price = Price,
        f_base_we = Catch.FishSize.ToString("F2"),
        f_base_exp = Catch.ExpPoint,
    };

    void OnCompeteToAqua(string text)
    {
        var reply = Json.Read<Result_9002>(text);
        isSent = reply.ret == 1;
        if (!isSent)
        {
            Popups.ShowFailed();
            return;
        }
        Player.Instance.energy = reply.data.energy;
        AquariumUI.Instance!.AddFish(reply.data.aqua_list[0]);
        Hub.SuccToAqua();
    }
}

public sealed partial class VeskUI_Control
{
    public void CloseFishTankToAqua() => Objects.Destroy(FishTankToAquaPanel.Instance?.Object);

    /// <summary>The catch swims in the aquarium, and the result screen has nothing left to ask.</summary>
    public void SuccToAqua()
    {
        const int sentToAquarium = 4;
        CloseFishTankToAqua();
        BlockCollider(true);
        m_iBattle_Result_index = sentToAquarium;
        mDailyMissionEvent.CheckDailyMission(MissionRules.ToAquarium);
    }

    /// <summary>The catch goes to the aquarium, once the player has said how.</summary>
    void OpenToAqua()
    {
        if (FishTankToAquaPanel.Instance is null && AquariumUI.Instance!.IsKnown)
            AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Popup2/", "FishTank_ToAqua", UI_Root_prefab_Popup).Get<FishTankToAquaPanel>()!.SetInfo();
    }
}
