/*
 * Script steps that play rounds by watching Angler.State and giving input through the stage. A
 * round goes from Idle by a swipe to Battle, ends in Catch or Failed, and comes back to Idle, with
 * Result between them when there is a catch to take. Waits for a state go through Until, which
 * runs the game and throws StepFailed when the state doesn't come. Hook is the shortcut: it puts a
 * chosen fish on the line and starts the battle itself.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>Plays the fishing round as a sensible hand would.</summary>
static class FishingSteps
{
    /// <summary>
    /// In seconds of the stage; it limits each single wait and each fight, not a whole round.
    /// </summary>
    const float Patience = 120;
    const int Swipes = 20;

    /// <summary>A new level is celebrated first, a contest says what it wants, and a stage of the road has more stars.</summary>
    static readonly string[] BeforeCasts = ["2_positive_btn", "620_positive_btn", "OK", "21_NextStar_btn", "15_Close_btn"];

    public static void Cast(Stage stage, Words words) => Cast(stage);

    public static void Hook(Stage stage, Words words)
    {
        // Numbers from here on are things, not fish. For 905 the data of the map's first normal
        // fish is fetched, and its id is then set to 905.
        const int firstItem = 900;
        var number = (int)words.Number("the number of a fish");
        Until(stage, () => Angler.State == eState.Lure, "the lure's fall");
        stage.Run(0.5f);
        var data = GlobalData.Instance();
        // a thing pulls like the first fish of the map
        var fish = data.GetFishDataOriginal(number < firstItem ? number : data.GetMapFishListNormal(GameData.Instance.mapIndex)!.First())
            ?? throw new StepFailed($"there is no fish {number}");
        fish.id = number;
        // Has to come before SelectFish, which is handed the fishdata of the same GameData.
        // Without a second word the grade is 0.
        GameData.Instance.SetFishData(fish, words.HasMore ? (int)words.Number("a grade") : 0);
        FishManager.Instance!.SelectFish(GameData.Instance.fishdata);
        StateManager.Instance!.ChangeState(eState.Battle);
        stage.Tick();
    }

    public static void Fight(Stage stage, Words words)
    {
        var end = Fight(stage, words.HasMore ? words.Number("a part of the tension") : 0.75f);
        Console.WriteLine($"{Describe()} is {(end == eState.Catch ? "landed" : "lost")}");
    }

    public static void Rounds(Stage stage, Words words)
    {
        var rounds = (int)words.Number("a number");
        for (var round = 1; round <= rounds; round++)
        {
            // Seeded anew for each round, so what earlier rounds drew from this generator doesn't
            // matter: with seed 1, round 3 starts from 4.
            ExtRandom.Seed(stage.Seed + round);
            var start = stage.Seconds;
            Console.WriteLine($"round {round}: {PlayRound(stage)} after {stage.Seconds - start:0} s");
        }
    }

    /// <summary>From one cast to the next.</summary>
    public static string PlayRound(Stage stage)
    {
        Cast(stage);
        var end = Fight(stage, 0.75f);
        var catchName = Describe();
        // Either state may follow the fight; TakeCatch does nothing unless it is Result.
        Until(stage, () => Angler.State is eState.Idle or eState.Result, "the result");
        TakeCatch(stage);
        Until(stage, () => Angler.State == eState.Idle, "the next cast");
        return $"{catchName} {(end == eState.Catch ? "landed" : "lost")}";
    }

    static void Cast(Stage stage)
    {
        Until(stage, () => Angler.State == eState.Idle, "the rod");
        for (var swipe = 0; swipe < Swipes; swipe++)
        {
            // Any stops at the first button that could be pressed, so at most one dialog is
            // answered before each swipe. Several dialogs in a row take several turns of the loop.
            _ = BeforeCasts.Any(button => Press(stage, button));
            stage.Swipe(new(0, -150), new(0, 150), 0.2f);
            // Leaving Idle proves that the swipe was taken. If it wasn't, the next turn looks for
            // buttons again.
            if (stage.RunUntil(() => Angler.State != eState.Idle, 0.5f))
                return;
        }
        throw new StepFailed("no swipe casts");
    }

    static eState Fight(Stage stage, float letGo)
    {
        Until(stage, () => Angler.State == eState.Battle, "a bite");
        var hand = new Angler(letGo);
        var end = stage.Seconds + Patience;
        // A help pause belongs to the fight, so the hand plays on through it, and its time counts
        // towards the limit.
        while (Angler.State is eState.Battle or eState.HelpPause && stage.Seconds < end)
        {
            hand.Play();
            stage.Tick();
        }
        // Done before the outcome is judged, so the hand is off the reel also when the fight ran
        // out of time.
        hand.LetGo();
        return Angler.State is eState.Catch or eState.Failed ? Angler.State : throw new StepFailed($"the fight has no end; the round is at {Angler.State}");
    }

    /// <summary>Sells a fish, collects a thing.</summary>
    static void TakeCatch(Stage stage)
    {
        if (Angler.State != eState.Result)
            return;
        // The last button is pressed but never counts as success, because of "&& false": closing
        // the page of a new fish leads on to the button that really takes the catch, and the wait
        // goes on for that.
        Until(stage, () => Press(stage, "2_CATCH_btn") || Press(stage, "2_CATCH_Item_btn") || Press(stage, "2_Close_NewFish_btn") && false,
            "the button that takes the catch");
    }

    /// <summary>False when it isn't there or something covers it.</summary>
    static bool Press(Stage stage, string button)
    {
        if (UiTree.Shown.FirstOrDefault(widget => widget.Object.Name == button && widget.TakesInput) is not { } found)
            return false;
        // The widget's own origin, carried to the screen by its Place. The press goes there, so
        // this point must be on the screen and the widget itself must be what is hit.
        var at = System.Numerics.Vector2.Transform(default, found.Place);
        if (MathF.Abs(at.Y) > Screen.Height / 2 || UiTree.Hit(at) != found)
            return false;
        stage.Press(at);
        return true;
    }

    static void Until(Stage stage, Func<bool> isSo, string what)
    {
        if (!stage.RunUntil(isSo, Patience))
            throw new StepFailed($"{what} doesn't come; the round is at {Angler.State}");
    }

    static string Describe() => FishManager.Instance is { fishData: { } fish } ? $"{fish.Fishname} of {fish.Size:0.00} kg (grade {fish.level})" : "a fish";
}
