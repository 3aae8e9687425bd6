using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Tests;

/// <summary>A hand on the reel, through ordinary touches: it holds, lets go where the line gets too tight, and takes hold again.</summary>
/// <param name="letGo">The part of the full tension at which it lets go; above 1 it never does.</param>
/// <param name="holdAgain">Where it takes hold again; below 0 it never holds at all.</param>
/// <param name="delay">Frames between seeing and doing.</param>
sealed class Angler(float letGo = 0.75f, float holdAgain = 0.35f, int delay = 6)
{
    static readonly Vector2 Reel = new(0, -280), Above = new(0, -180), Below = new(0, -400);

    readonly Queue<float> seen = new();
    bool isHolding;
    int rages, ticksOfRage, ticks;
    Vector2 at = Reel;

    /// <summary>One rage of so many comes unnoticed; 0 for none.</summary>
    public int MissedRage { get; init; }

    /// <summary>Frames until it has found the reel after the bite.</summary>
    public int Surprise { get; init; }

    public static eState State => StateManager.Instance?.gameState ?? eState.None;
    static float Tension => GameData.Instance.Tension / Player.Instance.Tension;

    /// <summary>Call it before each frame of a fight.</summary>
    public void Play()
    {
        if (ticks++ < Surprise)
            return;
        seen.Enqueue(Tension);
        var tension = seen.Count > delay ? seen.Dequeue() : seen.Peek();
        if (isHolding && tension >= letGo)
            LetGo();
        else if (!isHolding && tension <= holdAgain)
            Hold();
        if (isHolding)
            Gesture();
    }

    public void Hold()
    {
        isHolding = true;
        Input.Post(new(InputKind.PointerDown, at = Reel));
    }

    public void LetGo()
    {
        if (isHolding)
            Input.Post(new(InputKind.PointerUp, at));
        isHolding = false;
    }

    bool SeesRage()
    {
        if (!VeskUI_Control.instance.TensionGague_grp.crazyIndicator.IsWaitBlockInput())
        {
            ticksOfRage = 0;
            return false;
        }
        if (ticksOfRage++ == 0)
            rages++;
        return ticksOfRage > delay && (MissedRage == 0 || rages % MissedRage != 0);
    }

    /// <summary>Up blocks a rage, down releases a full fever.</summary>
    void Gesture()
    {
        var goal = SeesRage() ? Above
            : BattleUI.Instance!.slider.Object.ActiveInHierarchy ? Below
            : Reel;
        if (at == goal)
            return;
        var step = goal - at;
        at += step.Length() <= 25 ? step : Vector2.Normalize(step) * 25;
        Input.Post(new(InputKind.PointerMove, at));
    }
}
