using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Tests;

namespace Ostrelle.Driver;

/// <summary>Plays the fishing round as a sensible hand would.</summary>
static class FishingSteps
{
    const float Patience = 120;
    const int Swipes = 20;

    public static void Cast(Stage stage, Words words) => Cast(stage);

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
            ExtRandom.Seed(stage.Seed + round);
            var start = stage.Seconds;
            Cast(stage);
            var end = Fight(stage, 0.75f);
            var catchName = Describe();
            Until(stage, () => Angler.State is eState.Idle or eState.Result, "the result");
            TakeCatch(stage);
            Until(stage, () => Angler.State == eState.Idle, "the next cast");
            Console.WriteLine($"round {round}: {catchName} {(end == eState.Catch ? "landed" : "lost")} after {stage.Seconds - start:0} s");
        }
    }

    static void Cast(Stage stage)
    {
        Until(stage, () => Angler.State == eState.Idle, "the rod");
        for (var swipe = 0; swipe < Swipes; swipe++)
        {
            // a new level is celebrated first, and a contest says what it wants
            _ = Press(stage, "2_positive_btn") || Press(stage, "620_positive_btn") || Press(stage, "OK");
            stage.Swipe(new(0, -150), new(0, 150), 0.2f);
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
        while (Angler.State is eState.Battle or eState.HelpPause && stage.Seconds < end)
        {
            hand.Play();
            stage.Tick();
        }
        hand.LetGo();
        return Angler.State is eState.Catch or eState.Failed ? Angler.State : throw new StepFailed($"the fight has no end; the round is at {Angler.State}");
    }

    /// <summary>Sells a fish, collects a thing.</summary>
    static void TakeCatch(Stage stage)
    {
        if (Angler.State != eState.Result)
            return;
        Until(stage, () => Press(stage, "2_CATCH_btn") || Press(stage, "2_CATCH_Item_btn") || Press(stage, "2_Close_NewFish_btn") && false,
            "the button that takes the catch");
    }

    /// <summary>False when it isn't there or something covers it.</summary>
    static bool Press(Stage stage, string button)
    {
        if (UiTree.Shown.FirstOrDefault(widget => widget.Object.Name == button && widget.TakesInput) is not { } found)
            return false;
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
