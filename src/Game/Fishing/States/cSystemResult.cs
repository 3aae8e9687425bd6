/*
 * Shows the catch and waits for the choice that arrives in Hub.m_iBattle_Result_index. Update
 * turns it into an ending or takes the item, and leaves for Idle once Hub.bResultEnd is set.
 * EndShow and GoOn are static because the states for duels and rewards close in the same way.
 */
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The catch is shown. What the player chooses there ends it.</summary>
public sealed class cSystemResult : GameSystem
{
    const int TakeItem = 3;

    // how the result ends, by the player's choice
    static readonly Dictionary<int, int> Endings = new() { [1] = 0, [2] = 1, [4] = 2 };

    public override void Start()
    {
        Sounds?.StopSnd();
        Server.Game_Lure_Destory(Player.GetEquippedLureData()?.longIndex ?? 0, isFail: false);
        Player.TempPowerUpStr = 0;
        Hub.ShowBattleResult();
        Hub.ShowOffSetTheHookSlider();
    }

    public override void Update()
    {
        var choice = Hub.m_iBattle_Result_index;
        if (Endings.TryGetValue(choice, out var ending))
        {
            Hub.m_bIdleZoomOut = true;
            // Back to 0, which is no choice, so that one press isn't handled again in the next
            // frame.
            Hub.m_iBattle_Result_index = 0;
            Hub.ShowResultGetExp(ending);
        }
        else if (choice == TakeItem)
        {
            Hub.m_bIdleZoomOut = false;
            Hub.m_iBattle_Result_index = 0;
            // A treasure box goes to Reward without setting bResultEnd.
            if (Hooked.fishId == FishRules.TreasureBox)
            {
                Round.ChangeState(eState.Reward);
                return;
            }
            Hub.bResultEnd = true;
        }
        if (Hub.bResultEnd)
            Round.ChangeState(eState.Idle);
    }

    public override void End(eState nextState)
    {
        Hub.ShowBattleResult_End();
        EndShow(nextState);
    }

    /// <summary>The water is seen again.</summary>
    public static void EndShow(eState nextState)
    {
        Screen.StopBGMSoundAll();
        Sounds?.StopSnd_ReelWind();
        View.Object.SetActive(true);
        MapManager.Instance!.ShowMap(true);
        Hooked.RestFishObject();
        if (nextState == eState.Idle)
            GoOn();
    }

    /// <summary>
    /// EndShow skips this on the way to Reward, as the Reward state calls it at its own end.
    /// </summary>
    public static void GoOn()
    {
        Lure.EnableObject();
        View.Resume();
        Rod.Resume();
    }
}
