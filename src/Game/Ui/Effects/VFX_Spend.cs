/*
 * Throws a row of sprites out of a point, fades them one after another and hides itself when both
 * flight and sound are over. ShowSpendEneryg places the sprites and arms the effect; the next
 * Update starts tweens and sound through Begin, and Move then shifts the sprites every update.
 * OnDisabled clears all of this, so each showing starts fresh.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Coins and their like that jump out of a button when something is paid. The first leads, the others trail behind it.</summary>
public sealed class VFX_Spend : Component
{
    const float Time = 0.4f, EchoDelay = 0.05f, SoundDelay = 0.1f;
    const float FirstFall = -300, FallGrowth = 500, Jitter = 50, Trail = 0.15f;

    bool isArmed, isMoving;
    float fall;

    public Sprite[] Sprites { get; set; } = [];
    public AudioSource Source { get; set; } = null!;
    public string Sound { get; set; } = "";

    public bool IsShown => Object.ActiveInHierarchy;

    public void ShowSpendEneryg(Vector3 pos)
    {
        // Switching off first runs OnDisabled on a showing still under way, which stops its tweens
        // and its hide timer. The flags are set afterwards because OnDisabled clears them.
        Object.SetActive(false);
        Object.SetActive(true);
        foreach (var sprite in Sprites)
            sprite.Object.Position = pos with { Z = 0 };
        (fall, isArmed, isMoving) = (FirstFall, true, true);
    }

    /// <summary>The go button throws the energy that the trip costs.</summary>
    public void OnClickBTN(SceneObject go)
    {
        if (go.Name is "5_1_GO_btn" or "8_GoCoins_btn")
            ShowSpendEneryg(go.Position);
    }

    public override void Update()
    {
        if (isArmed)
            Begin();
        if (isMoving)
            Move(GameTime.Delta);
    }

    public override void OnDisabled()
    {
        isMoving = isArmed = false;
        Tweens.Stop(Object);
        foreach (var sprite in Sprites)
        {
            Tweens.Stop(sprite.Object);
            sprite.Alpha = 0;
        }
    }

    void Begin()
    {
        isArmed = false;
        for (var i = 0; i < Sprites.Length; i++)
        {
            var sprite = Sprites[i];
            Tweens.Value(sprite.Object, 1, 0, alpha => sprite.Alpha = alpha, new(Time + 0.1f, i * EchoDelay, Eases.CubicIn));
        }
        Source.Volume = SettingData.Instance.soundVolume;
        var clip = AudioClips.Get(Sound);
        Source.PlayOnce(clip, 1, SoundDelay);
        // With five sprites this is 0.75 seconds, just past the last fade, which starts at 0.2 and
        // takes 0.5. A longer sound keeps the object active until it ends.
        var flight = Time + 0.1f + Sprites.Length * EchoDelay;
        Tweens.Later(Object, Math.Max(flight, SoundDelay + clip.Length), () => Object.SetActive(false));
    }

    void Move(float delta)
    {
        for (var i = 0; i < Sprites.Length; i++)
        {
            var place = Sprites[i].Object.LocalPosition;
            if (i == 0)
            {
                // A negative fall means upwards: the leader starts at 750 units a second, slows by
                // 1250 a second, and turns down after about 0.24 seconds.
                place += new Vector3(-Jitter * delta, -fall * delta / Time, 0);
                fall += FallGrowth * delta / Time;
            }
            else
            {
                place.X += delta * Jitter * 0.4f * i;
                // Closes 15 percent of the gap to the sprite before it, which has already moved in
                // this pass, so the order of the loop matters. The share is per update, not scaled
                // by delta.
                place.Y += (Sprites[i - 1].Object.LocalPosition.Y - place.Y) * Trail;
            }
            Sprites[i].Object.LocalPosition = place;
        }
    }
}
