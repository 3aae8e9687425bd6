/*
 * Plays the change from one tank level to another. Build makes a picture for each level once, and
 * Show switches on the one that is wanted. Play starts from the old level, lets a flash cover it,
 * swaps the pictures while the flash is at its brightest, and calls back when the flash has gone.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>When it is shown, the old tank flashes up and is the new one.</summary>
public sealed class Tween_FishTankUpgrade : Component
{
    /// <summary>
    /// The values double as tank levels and as indexes into the pictures, so E to SS must stay in
    /// step with levels 0 to 6.
    /// </summary>
    public enum Grades { E, D, C, B, A, S, SS }

    const float FlashSize = 1.7f;
    /// <summary>
    /// The flash waits 0.3 s and rises for 0.35 s, which ends at 0.65 s, just when the sparks start
    /// and the tanks are swapped. Change one of these and the others must follow, or the swap is
    /// seen.
    /// </summary>
    const float _From = 0, _To = 1, _Time_FishTank = 0.35f, _Delay_FishTank = 0.3f, _Hold_FishTank = 0.15f, _Delay_Spark_ParticleSystem = 0.65f;

    static readonly ParticleStyle Spark = new()
    {
        Sprite = "Particle/Spark", Burst = 26, Duration = 0.1f, StartDelay = _Delay_Spark_ParticleSystem, Area = new(260, 90, 0), Speed = (90, 280), Spread = 1,
        Drag = 0.8f, Life = (0.4f, 0.9f), Size = (26, 60), Growth = 0.3f, From = Color.Hex("FFF3A0"), To = Color.Hex("FFD23F").WithAlpha(0),
    };

    SceneObject[] tanks = [];
    Sprite grade = null!, flash = null!;

    public static Tween_FishTankUpgrade Build(SceneObject parent, (float, float) at)
    {
        var show = parent.Group("Tween_FishTankUpgrade", at).Add<Tween_FishTankUpgrade>();
        show.tanks = [.. Enumerable.Range(0, FishTank.maxLevel + 1).Select(level => TankPicture.Build(show.Object, level))];
        show.flash = show.Object.Sprite("Flash", "glow/sun", default, 10, 10);
        show.grade = show.Object.Icon("Grade", "grade_e", (0, 120), 84);
        return show;
    }

    public void Show(Grades now)
    {
        for (var i = 0; i < tanks.Length; i++)
            tanks[i].SetActive(i == (int)now);
        grade.Name = GlobalData.getGradeSmallIconName((int)now);
        flash.Alpha = 0;
    }

    public void Play(Grades before, Grades now, Action done)
    {
        Show(before);
        var tank = tanks[(int)now].Get<Widget>()!;
        // The flash is measured by the new tank, which is the larger one: at level 1 that is 266
        // by 142, so the flash is about 452 by 241.
        flash.SetSize(tank.Width * FlashSize, tank.Height * FlashSize);
        Tweens.Value(flash.Object, _From, _To, alpha => flash.Alpha = alpha, new(_Time_FishTank, _Delay_FishTank));
        Object.Shower("Sparks", default, Spark);
        Tweens.Later(Object, _Delay_Spark_ParticleSystem, () =>
        {
            // Show also sets the flash to 0, but the fade that follows takes its alpha from 1
            // again.
            Show(now);
            Tweens.Value(flash.Object, _To, _From, alpha => flash.Alpha = alpha, new(_Time_FishTank, _Hold_FishTank));
            // The scale runs from 2 down to 1, and BackOut carries it a little below 1 before it
            // settles.
            Tweens.Value(grade.Object, 0, 1, part => grade.Object.LocalScale = Vector3.One * (2 - part), new(_Time_FishTank, 0, Eases.BackOut));
            // Hold and fade take 0.5 s, so done is called about 1.15 s after Play began.
            Tweens.Later(Object, _Hold_FishTank + _Time_FishTank, done);
        });
    }
}
