/*
 * Checks where lure, fish and camera end up and which sounds run, by stepping the game loop and
 * reading the scene's objects instead of a drawn picture. The constructor goes to place 101, and
 * several tests then hook a chosen fish directly, without a cast. The tests on the fish's place in
 * the picture set distance and tension again before each step, so the running round cannot drift
 * away from the case. OnPicture projects a place in the world through the camera into pixels, with
 * Y counted downwards.
 */
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What is seen and heard of the round: lure, fish, view and lift, without drawing them.</summary>
public sealed class WaterSceneTest : FishingTest
{
    public WaterSceneTest() => GoTo(101);

    static lureControl Lure => LureManager.Instance!.lureCon;
    static Fish_Preview Fish => Fish_Preview.Instance!;
    static CameraControl View => CameraManager.Instance!.camCon!;

    [Fact]
    public void A_cast_lands_once_and_in_time()
    {
        StateManager.Instance!.ChangeState(eState.Cast);
        GameLoop.Step();
        var frames = 0;
        for (; State == eState.Cast; frames++)
            GameLoop.Step();
        Assert.InRange(frames, 82, 86);
        Assert.Equal(lureControl.Landing.Z, Lure.Object.Position.Z, 0.1f);
        Assert.True(SoundManager.Instance!.IsPlaySnd());
        GameLoop.Step(4);
        Assert.Equal(eState.Lure, State);
    }

    /// <summary>Above the reel, below the gauges, and not behind the rod.</summary>
    [Theory]
    [InlineData(60, 3)]
    [InlineData(60, -3)]
    [InlineData(30, 3)]
    [InlineData(30, -3)]
    [InlineData(1, 3)]
    [InlineData(1, -3)]
    public void Wherever_the_fish_pulls_it_stays_in_the_free_part_of_the_picture(float distance, float aside)
    {
        // No cast was made, so the lure is put where one would have landed, and the camera is
        // turned to it before the hook.
        Lure.Object.Position = lureControl.Landing;
        CameraManager.Instance!.LookAtLure();
        Hook(fish: 2, grade: 0);
        for (var frame = 0; frame < 200; frame++)
        {
            (GameData.Instance.Distance, GameData.Instance.Tension) = (distance, 50);
            // The sideways pull is given per frame: an aside of 3 makes 0.15, and 200 frames of it
            // drive the fish towards whatever limit holds it.
            Lure.SetLurePosition(1, aside / 20);
            GameLoop.Step();
        }
        var seen = OnPicture(Lure.Object.Position);
        Assert.InRange(seen.X, 40, 430);
        Assert.InRange(seen.Y, 380, 560);
    }

    /// <summary>A small, a long, a high and the heaviest fish: from nose to tail, on the water and not in it, above reel and arc.</summary>
    [Theory]
    [InlineData(41)]
    [InlineData(17)]
    [InlineData(66)]
    [InlineData(708)]
    public void Wound_in_close_and_in_fever_the_fish_is_seen_whole(int fish)
    {
        Lure.Object.Position = lureControl.Landing;
        CameraManager.Instance!.LookAtLure();
        Hook(fish, grade: 0);
        foreach (var (distance, isFever, aside) in ((float, bool, float)[])[(20, false, 3), (2, false, -3), (60, true, -3), (20, true, 3), (2, true, 3)])
        {
            var power = FlickActionManager.Instance!;
            power.FlickActionReset();
            // The time limit is raised before the fever starts so that it lasts through the 320
            // frames. The reset above keeps one case's fever from running on into the next.
            power.exMaxFlickTime = 60;
            if (isFever)
            {
                power.SetFlickActionNew();
                power.FlickActionStart();
            }
            for (var frame = 0; frame < 320; frame++)
            {
                (GameData.Instance.Distance, GameData.Instance.Tension) = (distance, 50);
                Lure.SetLurePosition(1, aside / 20);
                GameLoop.Step();
                if (frame < 120) // it leaps first, and the view follows
                    continue;
                var body = FightingFish.Instance!.body;
                // Parts are counted along the spine from the nose at 0; 1.1 lies a little beyond
                // the far end, so the tail is measured with some margin.
                var (nose, middle, tail) = (Seen(0), Seen(0.5f), Seen(1.1f));
                Assert.True(middle.Y > Water.Level, "the water hides it");
                foreach (var place in (Vector2[])[OnPicture(nose), OnPicture(middle), OnPicture(tail)])
                    Assert.True(place is { X: > -8 and < 600, Y: > 130 and < 575 }, $"{distance} {isFever} {aside} {frame} {place}");

                // The spine answers in the body's own space, so its point must go through World
                // before it can be held against the water level or projected.
                Vector3 Seen(float part) => Vector3.Transform(body.Spine!.At(part), body.Object.World);
            }
        }
    }

    [Fact]
    public void The_fish_leaps_with_the_hook_and_may_then_swim_aside()
    {
        Hook(fish: 2, grade: 0);
        // FishJump acts as well as answers: it refuses while the first leap runs, and once the
        // fish may move it starts a new leap, which blocks both calls again for a while.
        Assert.False(Fish.FishJump());
        var frames = 0;
        for (; !Fish.IsPossMoveFish(); frames++)
            GameLoop.Step();
        Assert.InRange(frames * GameTime.RealDelta, 2.2f, 2.5f);
        Assert.True(Fish.FishJump());
        GameLoop.Step(10);
        Assert.False(Fish.IsPossMoveFish() || Fish.FishJump());
        GameLoop.Step(60);
        Assert.True(Fish.IsPossMoveFish());
    }

    [Fact]
    public void The_view_draws_back_from_a_fish_that_goes_in_its_first_leap()
    {
        Hook(fish: 2, grade: 0);
        GameLoop.Step(40);
        // The fish is lost while its first leap still has hold of the view. Nearer must return to
        // 0 all the same, or the next round would begin with a shifted view.
        StateManager.Instance!.ChangeState(eState.Failed);
        GoOnTo(eState.Idle);
        Assert.Equal(0, View.Nearer, 0.01f);
    }

    [Fact]
    public void A_found_thing_never_jumps_and_is_free_at_once()
    {
        var can = Data.GetCatchItemFromIndex(0)!;
        FishManager.Instance!.SelectItem(can);
        Fish.ShowOnBattleFishOrItem();
        // A hooked fish needs more than two seconds before it may move, a found thing no more than
        // these two steps.
        GameLoop.Step(2);
        Assert.False(Fish.FishJump());
        Assert.True(Fish.IsPossMoveFish());
    }

    [Fact]
    public void Full_tension_brings_the_view_nearer()
    {
        Hook(fish: 2, grade: 0);
        GameLoop.Step(100);
        GameData.Instance.Tension = 0;
        var wide = Seen(0);
        // A smaller field of view is a nearer picture. Full tension must take away at least 5
        // degrees but not go below 36: if the wide view had 45, 36 to 40 would pass.
        Assert.InRange(Seen(1), 36, wide - 5);

        float Seen(float tension)
        {
            // The tension is a share of Player.Tension and is written again before each step, so
            // the view has 40 frames to follow a steady value.
            for (var frame = 0; frame < 40; frame++)
            {
                GameData.Instance.Tension = tension * Player.Tension;
                GameLoop.Step();
            }
            return View.eye.FieldOfView;
        }
    }

    [Fact]
    public void After_its_lesson_two_of_five_casting_spots_carry_a_bonus()
    {
        var screen = BattleUI.Instance!;
        // The lesson counts as done through lastQuestID, so it must be set before CheckCastingSpot
        // is called.
        Hub.mainQuest_Mamanger.lastQuestID = 1013;
        screen.CheckCastingSpot();
        GameLoop.Step(2);
        var spots = screen.castSpot!.Child(0).Get<VFX_CastingSpotMgr>()!.targetArray;
        Assert.Equal((5, 2), (spots.Length, spots.Count(spot => spot.IsBonus)));
    }

    [Fact]
    public void The_bite_leaves_the_reel_running()
    {
        var sounds = SoundManager.Instance!;
        sounds.PlaySnd(SoundManager.eSoundIndex.ReelRelease, true);
        sounds.PlaySnd(SoundManager.eSoundIndex.Bite, false);
        Assert.True(sounds.IsPlaySnd());
        // Silence after this call shows that it was the reel that still sounded after the bite.
        // The shot below shows that stopping the reel leaves another sound alone.
        sounds.StopSnd_ReelWind();
        Assert.False(sounds.IsPlaySnd());

        sounds.PlaySnd(SoundManager.eSoundIndex.LureShot, false);
        sounds.StopSnd_ReelWind();
        Assert.True(sounds.IsPlaySnd());
    }

    /// <summary>
    /// Except leaves the effects that have no clip of the same name, so a new enum member needs a
    /// clip, while a clip without an effect passes.
    /// </summary>
    [Fact]
    public void Every_effect_has_its_sound() =>
        Assert.Empty(Enum.GetNames<SoundManager.eSoundIndex>().Except(AudioClips.Names));

    /// <summary>Pixels from the upper left of a picture of 640 x 960.</summary>
    static Vector2 OnPicture(Vector3 place)
    {
        var eye = View.eye;
        var seen = Vector3.Transform(place - eye.Object.Position, Quaternion.Inverse(eye.Object.Rotation));
        // 480 is half the picture's height, and PI / 360 turns the full angle in degrees into half
        // of it in radians. At 90 degrees the tangent is 1, so a place 10 ahead, 1 right and 1 up
        // gets 48 pixels per unit and lands at (368, 432). The place must lie in front of the eye,
        // with a positive Z.
        var pixels = 480 / MathF.Tan(eye.FieldOfView * MathF.PI / 360) / seen.Z;
        return new(320 + seen.X * pixels, 480 - seen.Y * pixels);
    }
}
