using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Moves the lure's holder: hanging, flying, on the water.</summary>
public sealed class lureControl : Component
{
    const float ShotTime = 2.1f, ShotSpeed = 1.5f;

    /// <summary>The longest that it can hang from the tip, squared.</summary>
    const float lineLength = 1.2f;
    const float HangingLine = 0.42f;
    const float Gravity = 9.8f;

    // the lure's water
    const float Farthest = -12, Nearest = -1.5f, MostAside = 4;

    /// <summary>From this point distances on the water are counted. The rod's real tip swings, and would shake the lure.</summary>
    static readonly Vector3 Shore = new(0, 0.3f, -1.2f);

    /// <summary>Leaves the rod as it whips forward, and comes down where the water is.</summary>
    static readonly AnimationClip LureShot = new("LureShot", ShotTime * ShotSpeed, static (holder, time) =>
    {
        const float thrown = 0.14f;
        var tip = holder.Get<lureControl>()!.rodEdge.Position;
        var share = time / (ShotTime * ShotSpeed);
        if (share < thrown)
        {
            holder.Position = tip - new Vector3(0, HangingLine * 0.6f, 0);
            return;
        }
        var flown = (share - thrown) / (1 - thrown);
        var along = 1 - MathF.Pow(1 - flown, 1.35f);
        // a real lure would be lost from sight
        holder.LocalScale = new(1 + flown);
        holder.LocalAngles = new(900 * flown, 0, 0);
        // a bow to the side shows that it leaves the rod
        var (height, aside) = (9.5f * flown * (1 - flown), 2.6f * flown * (1 - flown));
        holder.Position = Vector3.Lerp(tip, Landing, along) with { Y = float.Lerp(tip.Y, Water.Level, flown) + height } + new Vector3(aside, 0, 0);
    });

    public static readonly Vector3 Landing = new(0.35f, Water.Level, -6.7f);

    public SceneObject rodEdge = null!;

    ClipPlayer clips = null!;
    bool bShot;
    float shotTimer;
    Vector3 velocity;
    float fInitMagnitude, fInitDistance;

    /// <summary>It hangs from the rod's tip.</summary>
    public bool IsConnected { get; set; }

    /// <summary>The lure met a bound of the water; the fish turns round.</summary>
    public bool LureCollision { get; set; }

    public override void Created()
    {
        clips = Object.Get<ClipPlayer>()!.With(LureShot);
        clips.PlaysWhenShown = false;
    }

    public void Cast()
    {
        (bShot, shotTimer) = (true, 0);
        clips.Speed = ShotSpeed;
        clips.Play();
    }

    /// <summary>The lure meets the water.</summary>
    void EndShot()
    {
        EndFlight();
        SoundManager.Instance?.PlaySnd(SoundManager.eSoundIndex.LureFall, false);
        ParticleManager.Instance?.lureFalll.Show();
        StateManager.Instance!.ChangeState(eState.Lure);
    }

    void EndFlight()
    {
        if (!bShot)
            return;
        bShot = false;
        clips.Stop();
        Object.LocalScale = Vector3.One;
        Stop();
    }

    public void Stop() => velocity = default;

    public override void FixedUpdate()
    {
        if (bShot)
        {
            // the time of a duel can be over while the lure flies
            if (StateManager.Instance is not { gameState: eState.Cast })
                return;
            shotTimer += GameTime.Delta;
            if (shotTimer > ShotTime)
                EndShot();
            return;
        }
        // on the water the round moves it, and a catch is lifted by itself
        if (StateManager.Instance is not { gameState: eState.Idle or eState.Failed or eState.Reward })
            return;
        KeepNear();
        Swing();
    }

    public void ResetLurePos()
    {
        EndFlight();
        KeepNear();
    }

    /// <summary>Brings a lure that is too far away back to the tip.</summary>
    void KeepNear()
    {
        var (tip, way) = (rodEdge.Position, Object.Position - rodEdge.Position);
        if (way.LengthSquared() <= lineLength)
            return;
        Object.Position = tip + way * (lineLength / way.LengthSquared());
        Stop();
    }

    /// <summary>A pendulum on the tip's last bit of line.</summary>
    void Swing()
    {
        var length = IsConnected ? HangingLine : 1;
        velocity.Y -= Gravity * GameTime.Delta;
        velocity *= 1 - 0.9f * GameTime.Delta;
        var before = Object.Position;
        var way = before + velocity * GameTime.Delta - rodEdge.Position;
        if (way.Length() > length)
            way *= length / way.Length();
        Object.Position = rodEdge.Position + way;
        Object.Rotation = Along(way);
        velocity = (Object.Position - before) / GameTime.Delta;
    }

    /// <summary>What hangs down points that way.</summary>
    static Quaternion Along(Vector3 way)
    {
        var down = Vector3.Normalize(way);
        return Quaternion.Normalize(new(Vector3.Cross(-Vector3.UnitY, down), 1 - down.Y));
    }

    /// <summary>The lure lies where it fell: from here it comes nearer as the line gets shorter.</summary>
    public void InitLurePosition()
    {
        fInitMagnitude = Vector3.Distance(Object.Position, Shore);
        fInitDistance = GameData.Instance.Distance;
    }

    /// <summary>Puts the lure where the present distance has it, and aside by <paramref name="dirv"/> when a fish (<paramref name="dir"/> 1 or 2) pulls.</summary>
    public void SetLurePosition(int dir, float dirv)
    {
        var left = fInitDistance > 0 ? MathF.Min(GameData.Instance.Distance / fInitDistance, 1) : 1;
        var place = Object.Position;
        if (dir >= 1)
            place.X += dirv;
        var way = place - Shore;
        var reach = distacneCurve(left) * fInitMagnitude / way.Length();
        var (x, z) = (Shore.X + way.X * reach, Math.Clamp(Shore.Z + way.Z * reach, Farthest, Nearest));
        // the picture is narrower than the water, and the rod hides its right side
        var near = 1.5f - z;
        var seen = Math.Clamp(x, MathF.Max(-MostAside, -0.22f * near), MathF.Min(MostAside, 0.33f * near));
        LureCollision |= seen != x;
        Object.Position = new(seen, Water.Level, z);
    }

    /// <summary>Landed at distance 0, the catch is still some steps away.</summary>
    static float distacneCurve(float left) => 0.8f + 0.2f * left;
}
