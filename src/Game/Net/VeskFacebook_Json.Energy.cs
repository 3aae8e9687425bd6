/*
 * Asks the server for energy and membership and writes the replies into Player and Hub.
 * ApplyEnergy replaces the client's totals, refreshes the windows that show them and starts a
 * routine that sets the reminder a second later.
 */
using System.Collections;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

// Energy, money and membership: the totals that the server keeps.
public sealed partial class VeskFacebook_Json
{
    public void Energy_Sync() => SetJsonData(4000, new Json_4000 { userid = facebook_Long_Id }, false);

    public void SetSyncMembership() => SetJsonData(6014, false);

    void ApplyEnergy(Reply reply)
    {
        var data = reply.Data;
        // A code outside the array is passed over, and a code that the reply leaves out keeps its
        // old cost.
        foreach (var row in data.List("energy_list"))
            if (row.Int("code") is var code && code >= 0 && code < Hub.spendEnergy.Length)
                Hub.spendEnergy[code] = row.Int("minusEnergy");
        Hub.bCheck_Energy = false;
        Player.energy = data.Int("energy");
        Player.EnergyTime = data.Long("energytime");
        Player.EnergyTimeServer = data.Long("curTime");
        Player.EnergyDeltaTime = 0;
        Player.coins = data.Int("gold");
        Player.bucks = data.Int("gem");
        // The charge time after the rings comes in seconds: 330 gives 5 minutes and 30 seconds.
        Player.GotchaPoint = data.Int("ring");
        (Player.EnergyReccoverMinute, Player.EnergyReccoverSecond) = Math.DivRem(data.Int("e_charge_time"), 60);
        // The new costs must be stored before this, because the windows are refreshed from them.
        SelectMapPanel.Instance?.mapItem.ShowPrice();
        PrepareWindow?.SetSpendEnergy();
        Living<PrepareWindow>.One?.SetSpendEnergy();
        CheckUncertainGear();
        StartRoutine(Synk_Energy_wait());
    }

    /// <summary>The reminder follows when the countdown shows the new time.</summary>
    static IEnumerator Synk_Energy_wait()
    {
        yield return Wait.RealSeconds(1);
        Player.SetEnergyAlarm();
    }

    static void ApplyMembership(Reply reply)
    {
        Player.VipRemainDays = reply.Data.Int("remainDay");
        Hub.MemberShipGrp.SetVip(reply.Data.Int("isMember") == 1, reply.Data.Long("memberEndTime"), reply.Data.Long("memberFreeEndTime"));
        MembershipPopup.Instance?.ChangePopupAfterBuy();
    }
}
