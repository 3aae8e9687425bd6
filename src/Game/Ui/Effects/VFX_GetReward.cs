using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>
/// Coins and their like that fly to the counter at the top when a reward is taken. It only shows what has happened already:
/// leaving it out loses nothing.
/// </summary>
public sealed class VFX_GetReward : Component
{
    const float Time = 0.3f, EchoDelay = 0.1f, SoundDelay = 0.1f;

    bool isArmed;
    Vector3 from;
    SceneObject goal = null!;

    public Sprite[] Sprites { get; set; } = [];

    /// <summary>The counter, and the one of the catch result.</summary>
    public SceneObject EndPos { get; set; } = null!;
    public SceneObject? EndPos2 { get; set; }

    /// <summary>Before a cast there is no upper bar, but the gear in use has a purse beside it.</summary>
    public Func<SceneObject?>? WaterCounter { get; set; }

    /// <summary>Flashes at the counter whenever something arrives.</summary>
    public TweenAlpha Flash { get; set; } = null!;
    public AudioSource Source { get; set; } = null!;
    public string Sound { get; set; } = "";

    public bool IsShown => Object.ActiveInHierarchy;

    /// <summary>From a place on the screen. Without a counter on the screen there is nowhere to fly to.</summary>
    public void ShowEffect(Vector3 pos)
    {
        if (Hub.IsRootShown(VeskUI_Control.RootUpperBar) || AquariumUI.Instance is { IsActive: true })
            Begin(pos, EndPos);
        else if (WaterCounter?.Invoke() is { ActiveInHierarchy: true } purse)
            Begin(pos, purse);
    }

    public void ShowEffectExp(Vector3 pos) => Begin(pos, EndPos2 ?? EndPos);

    public override void Update()
    {
        if (!isArmed)
            return;
        isArmed = false;
        for (var i = 0; i < Sprites.Length; i++)
            Fly(Sprites[i], i * EchoDelay);
        Source.Volume = SettingData.Instance.soundVolume;
        var clip = AudioClips.Get(Sound);
        Source.PlayOnce(clip, 1, SoundDelay);
        var flight = (Sprites.Length - 1) * EchoDelay + Time + Flash.Duration;
        Tweens.Later(Object, Math.Max(flight, SoundDelay + clip.Length), () => Object.SetActive(false));
    }

    public override void OnDisabled() => Reset();

    void Begin(Vector3 pos, SceneObject end)
    {
        Object.SetActive(true);
        Reset();
        (from, goal, isArmed) = (pos, end, true);
    }

    void Reset()
    {
        Tweens.Stop(Object);
        isArmed = false;
        Flash.Object.Get<Widget>()!.Alpha = 0;
        foreach (var sprite in Sprites)
        {
            Tweens.Stop(sprite.Object);
            sprite.Alpha = 0;
        }
    }

    void Fly(Sprite sprite, float delay) =>
        Tweens.Value(sprite.Object, 0, 1, t =>
        {
            // the counter may move while they are on their way
            var to = goal.Position;
            sprite.Object.Position = new(from.X + (to.X - from.X) * t * t, from.Y + (to.Y - from.Y) * t, 0);
            sprite.Alpha = Math.Min(2 * t, 1);
        }, new(Time, delay, Eases.Linear, Done: () =>
        {
            sprite.Alpha = 0;
            Flash.Object.Position = goal.Position;
            Flash.Restart();
        }));
}
