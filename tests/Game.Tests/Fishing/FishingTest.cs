/*
 * Sets up what the fishing tests share: a canned server, a fixed seed, gear, energy and finished
 * lessons. A test calls GoTo to load the map and the battle scene, then either casts or calls
 * Hook, which puts a chosen fish straight on the line. Fight and GoOnTo then step the game loop
 * until the state changes, with a limit on the ticks so that a stuck round can't hang the run.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>The fishing scene without a window or a server, and a beginner's gear.</summary>
public abstract class FishingTest : NetTest
{
    protected CannedServer Server { get; } = new();

    protected FishingTest()
    {
        Platform.Web = Server;
        ExtRandom.Seed(1);
        Equip(rod: 101, line: 201);
        Player.inventory.AddLureByID(301, 3, 100);
        Player.inventory.EquipLureByID(301);
        Player.energy = 50;
        SkipLessons();
    }

    protected static void Equip(int rod, int line)
    {
        Player.inventory.AddRodByID(rod, rod, 1);
        Player.inventory.AddLineByID(line, line, 1);
        Player.inventory.EquipRodByID(rod);
        Player.inventory.EquipLineByID(line);
    }

    protected static void GoTo(int map)
    {
        Scenes.LoadOnTop($"Scene_Map_{map}");
        Scenes.LoadOnTop("SceneBattle");
        GameLoop.Step(40);
    }

    /// <summary>Past the first quests, with the rages that the server sends.</summary>
    protected static void LetFishRage()
    {
        Hub.mainQuest_Mamanger.lastQuestID = 1010;
        Hub.crazyRatioList = [.. LobbyPackets.Rages.Select(row => new CrazyRatio(row.fGrade, row.crazyTime, row.crazyRandomTime, row.crazy2Ratio, row.crazy3Ratio))];
        Hub.rareCrazy2Ratio = 5;
    }

    protected static eState State => StateManager.Instance!.gameState;

    /// <summary>A fish of that kind and grade has taken the lure.</summary>
    protected static void Hook(int fish, int grade)
    {
        // Needs an equipped line and a loaded battle scene. The fish data is set before
        // SelectFish, which takes it from there, and the change to Battle comes last, when lure
        // and reel are ready.
        GameData.Instance.CastDistance030(Player.GetEquippedLineData()!);
        GameData.Instance.SetFishData(Data.GetFishDataOriginal(fish)!, grade);
        FishManager.Instance!.SelectFish(GameData.Instance.fishdata);
        LureManager.Instance!.lureCon.InitLurePosition();
        BattleUI.Instance!.ShowUIReel(true);
        StateManager.Instance!.ChangeState(eState.Battle);
        GameLoop.Step(2);
    }

    protected static void GoOnTo(eState state)
    {
        for (var frames = 0; State != state; frames++)
        {
            Assert.True(frames < 1000, $"the round stays at {State}");
            GameLoop.Step();
            // A result waits for the player's choice, so it is answered here unless it is the
            // state asked for.
            if (State == eState.Result && state != eState.Result)
                LeaveResult();
        }
        GameLoop.Step(2);
    }

    /// <summary>Lets a fish go, and takes anything else.</summary>
    protected static void LeaveResult() => Hub.m_iBattle_Result_index = FishManager.Instance!.fishId >= 900 ? 3 : 2;

    /// <summary>Plays to the end; gives the seconds it took.</summary>
    internal static float Fight(Angler hand)
    {
        // A fight that lasts 120 seconds is left unfinished, so callers check State as well as the
        // time.
        var frames = 0;
        for (; State == eState.Battle && frames < 120 * GameTime.TicksPerSecond; frames++)
        {
            hand.Play();
            GameLoop.Step();
        }
        // Otherwise the finger would still be down when the next fight begins.
        hand.LetGo();
        return frames * GameTime.RealDelta;
    }
}
