using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The daily card. The game draws its fish; the server keeps the card, what was caught and the time.</summary>
public sealed partial class DailyAlbum : Component, IBackKey
{
    public const int AskedByGame = -2;
    const int AskedByPlayer = -1;

    DailyAlbumData card = new();

    /// <summary>The player waits for the card.</summary>
    bool waitPacket;

    /// <summary>A new card is on its way. A second one would cost bucks.</summary>
    bool isRenewing;

    /// <summary>A fish that the card still lacked was caught: the card shows it as soon as the rod rests.</summary>
    bool ShowCatchFish;

    public static DailyAlbum? Instance => Living<DailyAlbum>.One;

    /// <summary>The login waits for this; a return to the title asks anew.</summary>
    public static bool isCheckDailyAlbum { get; private set; }

    public bool IsActive => waitPacket || DailyAlbumPanel.ActiveSelf;

    static GlobalData Species => GlobalData.Instance();
    static bool IsOpen => Hub.mainQuest_Mamanger.lastQuestID >= RoadRules.OpensDailyCard;

    public override void Created() => isCheckDailyAlbum = false;

    /// <summary>Asks for the card, or reports a fish of it that was just caught.</summary>
    /// <param name="fid">-1 when the player wants to see the card, -2 when only the game wants to know.</param>
    public void CheckDailyAlbum(int fid, int grade)
    {
        if (!IsOpen)
        {
            isCheckDailyAlbum = true;
            return;
        }
        if (waitPacket)
            return;
        waitPacket = fid == AskedByPlayer;
        if (waitPacket)
            Hub.blockPanel.SetActive(true);
        if (fid != AskedByGame)
            ShowCatchFish = card.endCount > 0 && Array.Exists(card.dailyFish, fish => fish.fishID == fid && !fish.isCatch);
        Server.Send(new(6022, new Json_6022 { fid = fid, today = VeskFacebook_Json.nowDateToInt(), f_grade = grade })
        {
            OnReturn = text => OnCheckReturn(Json.Read<Result_6022>(text), fid == AskedByPlayer),
            OnNoReply = StopWaiting,
        });
    }

    public bool isDailyFish(int fishID, int grade) => IsOpen && Array.Exists(card.dailyFish, fish => fish.fishID == fishID);

    /// <summary>Opens itself when a fish of the card was caught; true when it did.</summary>
    public bool CheckShowAlbum()
    {
        if (!ShowCatchFish || !Hub.IsInBattle || !Hub.MayOpenByItself)
            return false;
        CheckDailyAlbum(AskedByPlayer, 0);
        return true;
    }

    /// <summary>Three other fish, before the time is ripe for a free card.</summary>
    public void RenewBucks() => SendCard(DrawFish(), isComplete: false);

    public bool CheckBackKey()
    {
        if (waitPacket || !DailyAlbumPanel.ActiveSelf)
            return waitPacket;
        ClosePanel();
        return true;
    }

    public override void Update()
    {
        if (DailyAlbumPanel.ActiveSelf)
            ShowTime();
    }

    void OnCheckReturn(Result_6022 reply, bool isAsked)
    {
        if (reply.ret == Json_6022.NoCardToday)
        {
            SendCard(DrawFish(), isComplete: false);
            return;
        }
        StopWaiting();
        if (reply.ret != 1)
        {
            ShowError();
            return;
        }
        var row = reply.data.album_list[0];
        TakeCard(new()
        {
            dailyFish = [new(row.f_id1, row.f_grade1, row.f_count1 > 0), new(row.f_id2, row.f_grade2, row.f_count2 > 0), new(row.f_id3, row.f_grade3, row.f_count3 > 0)],
            resetTime = row.resetTimer,
            endCount = row.endCount,
        }, isAsked);
    }

    /// <summary>The card on the screen stays until the server has taken the new one.</summary>
    void SendCard(int[] fish, bool isComplete)
    {
        if (isRenewing)
            return;
        isRenewing = true;
        var reward = isComplete ? card.RewardValue : 0;
        Server.Send(new(6021, new Json_6021
        {
            today = VeskFacebook_Json.nowDateToInt(), fid1 = fish[0], fid2 = fish[1], fid3 = fish[2], RewardValue = reward, complete = isComplete ? 1 : 0,
        })
        {
            // the login goes on meanwhile
            Locks = isCheckDailyAlbum,
            Waits = true,
            OnReturn = text => OnMakeDailyReturn(Json.Read<Result_6021>(text), fish, reward),
            OnNoReply = StopWaiting,
        });
    }

    void OnMakeDailyReturn(Result_6021 reply, int[] fish, int reward)
    {
        var isAsked = waitPacket;
        StopWaiting();
        if (reply.ret != 1)
        {
            ShowError();
            return;
        }
        (Player.Instance.GotchaPoint, Player.Instance.coins) = (reply.data.token, reply.data.SC);
        // this reply doesn't tell what is left of the bucks
        if (reward == 0 && isCheckDailyAlbum)
            Server.Energy_Sync();
        TakeCard(new()
        {
            dailyFish = [.. fish.Select(static id => new DailyAlbumData.DailyAlbumFish(id, Species.GetFishLoadPathFromID(id)!.level, false))],
            resetTime = reply.data.resetTime,
            endCount = reply.data.remainComCount,
        }, isAsked);
        if (reward > 0)
            Popups.ShowRewardPopup(PrizeIds.GotchaPoints, reward, isEff: false);
    }

    void TakeCard(DailyAlbumData taken, bool isAsked)
    {
        card = taken;
        foreach (var dot in Hub.RedDot_DailyAlbum)
            dot.SetActive(card.IsWon);
        isCheckDailyAlbum = true;
        if (isAsked)
            DailyAlbumPanel.SetActive(true);
        if (DailyAlbumPanel.ActiveSelf)
            ShowCard();
    }

    void StopWaiting()
    {
        if (waitPacket)
            Hub.blockPanel.SetActive(Server.IsAsked);
        waitPacket = isRenewing = false;
        FreeButtons();
    }

    /// <summary>Without a card the login doesn't go on.</summary>
    static void ShowError() => Popups.ShowGeneralPopup(PopupType.OK, isCheckDailyAlbum ? MessageBook.Failed : MessageBook.ConnectionLost);

    /// <summary>None of those on the card now, and none that the player can't get at.</summary>
    int[] DrawFish()
    {
        var species = Species.fishObjectList2.Where(static fish => !GlobalData.IsRareFish(fish.id) && (Hub.IsMapOpened(fish.map1) || Hub.IsMapOpened(fish.map2))).ToArray();
        var caught = species.Where(static fish => Player.Instance.GetBestFishSize(fish.index) > 0).Select(static fish => fish.id);
        return DailyAlbumData.Draw(species.Select(static fish => fish.id).Except(card.dailyFish.Select(static fish => fish.fishID)), caught.DefaultIfEmpty(1).Max());
    }
}
