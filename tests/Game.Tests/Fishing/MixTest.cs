/*
 * Records the game's sound while the loop steps and measures how loud its parts are, how music
 * changes and whether effects are cut off. Listen advances hand, game and recorder together and
 * returns just the samples of that stretch. Reel builds on it to keep a fight going at a chosen
 * tension for as long as the measurement needs.
 */
using Ostrelle.Engine;
using Ostrelle.Game;
using Xunit;

namespace Ostrelle.Tests;

/// <summary>What the player hears, from the water to the lobby, measured as broadcasters do it.</summary>
public sealed class MixTest : FishingTest
{
    readonly SoundRecorder ear = new();

    /// <summary>A test before this one may have turned them down.</summary>
    public MixTest() => Sound.Clicks.Volume = SettingData.Instance.soundVolume;

    [Fact]
    public void Each_part_of_the_game_has_its_loudness_and_the_creak_stands_above_the_fight()
    {
        // a fish that leaps at another moment drowns another part
        ExtRandom.Seed(1);
        GoTo(101);
        var water = Listen(30);

        Hook(fish: 5, grade: 1);
        // the fights of other tests have moved it on, and its parts aren't equally loud
        BattleUI.Instance!.BGM_Battle.Play(from: 0);
        Listen(4);
        var calm = Reel(seconds: 12, from: 0.3f, to: 0.6f);
        var tight = Reel(seconds: 12, from: 0.85f, to: 0.95f);
        // At distance 0 the fish is landed; the next 0.2 seconds are thrown away so that the end
        // of the fight isn't measured as part of the result.
        GameData.Instance.Distance = 0;
        Listen(0.2f);
        var result = Listen(12);
        Scenes.LoadAlone("MainScene");
        GameLoop.Step(3);
        Scenes.LoadOnTop("SceneMapSelect_New");
        var lobby = Listen(30);

        Console.WriteLine($"lobby {Of(lobby):0.0}, water {Of(water):0.0}, fight {Of(calm):0.0}, result {Of(result):0.0} LUFS; "
            + $"the creak rises {Loudest(tight) - Loudest(calm):0.0} above the fight");
        Assert.InRange(Of(lobby), -23, -19);
        Assert.InRange(Of(water), -27, -22);
        Assert.InRange(Of(calm), -23, -18);
        Assert.InRange(Of(result), -24, -18);
        // Compares peaks, not means: -12 against -17 is a rise of 5. Under 3 the warning would be
        // lost in the fight, over 9 it would drown it.
        Assert.InRange(Loudest(tight) - Loudest(calm), 3, 9);
        Assert.InRange(ear.Samples.ToArray().Max(MathF.Abs), 0, 0.95f);
    }

    [Fact]
    public void Fast_winding_cuts_no_effect_off_and_the_next_fight_begins_with_other_music()
    {
        GoTo(101);
        Hook(fish: 5, grade: 1);
        var music = BattleUI.Instance!.BGM_Battle;
        var first = music.Time;
        var hand = new Angler(letGo: 2);
        Listen(3, hand.Play);
        SoundManager.Instance!.PlaySndOne(SoundManager.eSoundIndex.BlockCrazy, 1);
        Listen(1, hand.Play);
        // Four seconds of winding have passed by now, the last of them after the effect began, and
        // it must still be heard.
        Assert.True(SoundManager.Instance.IsPlaySnd());
        hand.LetGo();

        StateManager.Instance!.ChangeState(eState.Idle);
        GameLoop.Step(40);
        Hook(fish: 5, grade: 1);
        // Either start may lie further into the music, so the distance between the two counts.
        Assert.InRange(MathF.Abs(music.Time - first), 10, 45);
    }

    [Fact]
    public void The_lobbys_pieces_take_turns()
    {
        Scenes.LoadOnTop("SceneMapSelect_New");
        Listen(0.5f);
        var music = AudioSource.All.Single(source => source is { IsPlaying: true, Clip.Name: var name } && name.StartsWith("BGM_Lobby"));
        var piece = music.Clip!;
        // One second before the end: after half a second the old piece still plays, after one and
        // a half the next has run for about half a second.
        music.Play(from: piece.Length - 1);
        Listen(0.5f);
        Assert.Equal(piece, music.Clip);
        Listen(1);
        Assert.NotEqual(piece, music.Clip);
        Assert.InRange(music.Time, 0.1f, 1);
    }

    float[] Listen(float seconds, Action? hand = null)
    {
        var start = ear.Length;
        // A part of a tick that is left over is played as a whole one.
        for (var ticks = seconds * GameTime.TicksPerSecond; ticks > 0; ticks--)
        {
            hand?.Invoke();
            GameLoop.Step();
            ear.Step();
        }
        return ear.Between(start, ear.Length).ToArray();
    }

    /// <summary>Holds the line's tension between two parts of what it bears.</summary>
    float[] Reel(float seconds, float from, float to)
    {
        GameData.Instance.Tension = from * Player.Tension;
        // The hand lets go at the upper bound and takes hold again at the lower one.
        var hand = new Angler(to, from, delay: 1);
        var heard = Listen(seconds, () =>
        {
            // Set back on each tick, so that the fish is neither landed nor lost nor tired while
            // the sound is measured.
            GameData.Instance.Distance = 50;
            GameData.Instance.fishdata.hp = 100;
            hand.Play();
        });
        hand.LetGo();
        Assert.Equal(eState.Battle, State);
        return heard;
    }

    static float Of(float[] heard) => Loudness.Of(heard, 2);

    /// <summary>The strongest moment of each second, in the mean.</summary>
    static float Loudest(float[] heard) => Loudness.Course(heard, 2, 0.2f).Chunk(10).Average(second => second.Max());

    public override void Dispose()
    {
        ear.Dispose();
        base.Dispose();
    }
}
