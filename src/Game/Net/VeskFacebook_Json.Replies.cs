/*
 * Decides what happens to the text of a reply once it has been received. GetResult_Json first
 * sorts out notices that stand in place of an answer; otherwise it runs the packet's own Apply or,
 * failing that, the entry in Appliers. IfOk and Or wrap an entry so that it runs on success, the
 * first staying silent on a refusal and the second showing a message. Receive calls OnReturn
 * afterwards if the result is true, so callbacks see the state already applied.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class VeskFacebook_Json
{
    /// <summary>
    /// Built on first use, because the entries are instance methods, which a field initializer
    /// can't refer to.
    /// </summary>
    Dictionary<int, Action<Reply>>? appliers;

    /// <summary>A notice covers the game; further ones are ignored.</summary>
    bool bBlackOrMain;

    /// <summary>What each packet's reply does. The callbacks of all other packets do their whole work.</summary>
    Dictionary<int, Action<Reply>> Appliers => appliers ??= new()
    {
        [2010] = ApplyAccess,
        [2020] = ApplyLoginAdverts,
        [2030] = ApplyAdvertReward,
        [2040] = ApplyNotices,
        [2050] = ApplyServerAddress,
        [2070] = Or(MessageBook.Failed, ApplyStatus),
        [3005] = ApplyGifts,
        [3014] = ApplyAllGiftsTaken,
        [4000] = IfOk(ApplyEnergy),
        [4008] = Or(MessageBook.ConnectionLost, ApplyPrices),
        [4009] = Or(MessageBook.ConnectionLost, ApplyPriceVersion),
        [4010] = ApplyMail,
        [4012] = ApplyAttendance,
        [4013] = ApplyLessons,
        [4014] = Or(MessageBook.ConnectionLost, static _ => { }),
        [4017] = ApplySpotQuests,
        [4018] = ApplySpotQuestDone,
        [5000] = ApplyRepair,
        [5001] = Or(MessageBook.Failed, ApplyUpgrade),
        [5002] = IfOk(ApplyGear),
        [5003] = IfOk(ApplyEquipped),
        [5006] = Or(MessageBook.Failed, ApplyItemPurchase),
        [5008] = ApplyPlayItem,
        [5009] = ApplyRepairOfBoth,
        [5010] = Or(MessageBook.Failed, ApplyLureRecovered),
        [5011] = Or(MessageBook.Failed, ApplyFishingCancelled),
        [5014] = Or(MessageBook.Failed, ApplyGearPurchase),
        [5017] = Or(MessageBook.ConnectionLost, ApplyMaps),
        [5018] = Or(MessageBook.Failed, ApplyMapPurchase),
        [6002] = ApplyBestSizes,
        [6003] = IfOk(ApplyCast),
        [6009] = IfOk(ApplyLureUsed),
        [6012] = Or(MessageBook.ConnectionLost, ApplyDailyMissions),
        [6013] = IfOk(ApplyItemUsed),
        [6014] = IfOk(ApplyMembership),
        [6019] = reply => Hub.mainQuest_Mamanger.SetQuestData(reply.Text),
        [6023] = IfOk(ApplyCatch),
        [7303] = ApplyChampions,
        [7402] = ApplyTournamentCatch,
    };

    /// <summary>
    /// A refusal is silent here, though GetResult_Json still reports it to FaceBookID_Login_UI.
    /// </summary>
    static Action<Reply> IfOk(Action<Reply> apply) => reply =>
    {
        if (reply.IsOk)
            apply(reply);
    };

    /// <summary>Any other code than success shows the message.</summary>
    static Action<Reply> Or(int message, Action<Reply> apply) => reply =>
    {
        if (reply.IsOk)
            apply(reply);
        else
            Popup(message);
    };

    /// <summary>False for a notice in place of an answer, of which the caller has been told.</summary>
    bool GetResult_Json(PacketItem packet, string wwwData)
    {
        var reply = new Reply(packet, wwwData);
        // These four codes don't reach Apply or the table. 98 shows a plain message, the others
        // the notice window.
        if (reply.Code is 80 or 81 or 90 or 98)
        {
            if (reply.Code == 98)
                Popup(MessageBook.ConnectionLost);
            else
                ShowNotice(notice => notice.Init(reply.Read<Result_90>()));
            EndWithoutReply(packet);
            // EndWithoutReply has run OnNoReply if there is one. If there isn't, true lets Receive
            // call OnReturn, so a caller who gave just that still learns that the request is over.
            return packet.OnNoReply is null;
        }
        (packet.Apply ?? Appliers.GetValueOrDefault(packet.Number))?.Invoke(reply);
        // Runs after the reply has been applied. A packet listed in BringsMail leads to a new
        // count of messages, but not when it was refused.
        if (!reply.IsOk)
            FaceBookID_Login_UI.OnRefused(packet.Number);
        else if (BringsMail.Contains(packet.Number))
            CheckMessageCount();
        return true;
    }

    /// <summary>The notice of maintenance or of a new version.</summary>
    void ShowNotice(Action<Maintenance> fill)
    {
        if (bBlackOrMain)
            return;
        var notice = Packaged.Copy("Assets/AB_Prefab/Popup2/Maintainance_Popup", Popups.PopupPoint?.Parent)?.Get<Maintenance>();
        // Leaves bBlackOrMain false when the window can't be made, so that a later notice can try
        // again.
        if (notice == null)
            return;
        fill(notice);
        bBlackOrMain = true;
    }
}
