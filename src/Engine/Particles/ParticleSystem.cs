using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>
/// A shower of small things: drops, sparks, petals. This component moves them; <see cref="WorldParticles"/> or
/// <see cref="ScreenParticles"/> on the same object shows them. Particles once thrown fly on their own when the object moves.
/// </summary>
public sealed class ParticleSystem : Component
{
    internal struct Particle
    {
        public Vector3 Position, Velocity;
        public float Age, Life, Size, Angle, Spin;

        /// <summary>As a picture shows it, which may lie a little before the newest tick.</summary>
        public readonly Particle Shown()
        {
            var back = MathF.Min(Moment.SecondsBack, Age);
            return this with { Position = Position - Velocity * back, Age = Age - back, Angle = Angle - Spin * back };
        }
    }

    Particle[] particles = [];
    Random luck = new(1);
    float time, owed;

    public ParticleStyle? Style
    {
        get;
        set
        {
            field = value;
            if (IsOn && PlaysOnEnable)
                Restart();
        }
    }

    /// <summary>Whether it starts whenever its object is shown.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>It still throws new ones, or waits for its start delay.</summary>
    public bool IsPlaying { get; private set; }
    public int Count { get; private set; }
    internal ReadOnlySpan<Particle> Living => particles.AsSpan(0, Count);

    /// <summary>Goes on from where it was stopped, or begins after its start delay.</summary>
    public void Play()
    {
        if (Style is null || IsPlaying)
            return;
        if (time >= Style.Duration)
            Rewind();
        IsPlaying = true;
    }

    /// <summary>Throws no more; what flies flies on.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Removes what flies.</summary>
    public void Clear() => Count = 0;

    /// <summary>Back to the beginning, with the start delay before it.</summary>
    public void Rewind() => (time, owed) = (-(Style?.StartDelay ?? 0), 0);

    /// <summary>Stops, clears and plays from the beginning.</summary>
    public void Restart()
    {
        Stop();
        Clear();
        Rewind();
        Play();
    }

    public override void Created()
    {
        (particles, Count, IsPlaying) = ([], 0, false);
        luck = new((int)(31 * GameTime.Frame + Serial));
        Rewind();
    }

    public override void OnEnabled()
    {
        if (PlaysOnEnable)
            Restart();
    }

    public override void Update()
    {
        if (Style is null)
            return;
        Move(GameTime.Delta);
        if (IsPlaying)
            Throw(GameTime.Delta);
    }

    void Throw(float delta)
    {
        var before = time;
        time += delta;
        if (time <= 0)
            return;
        if (before <= 0)
            Add(Style!.Burst);
        owed += Style!.Rate * delta;
        Add((int)owed);
        owed -= (int)owed;
        if (time < Style.Duration)
            return;
        if (Style.Loops)
            time = 0;
        else
            Stop();
    }

    void Move(float delta)
    {
        var keep = MathF.Pow(1 - Math.Clamp(Style!.Drag, 0, 0.99f), delta);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life)
            {
                particle = particles[--Count];
                i--;
                continue;
            }
            particle.Velocity = particle.Velocity * keep + Style.Gravity * delta;
            particle.Position += particle.Velocity * delta;
            particle.Angle += particle.Spin * delta;
        }
    }

    void Add(int wanted)
    {
        if (particles.Length < Style!.Most)
            Array.Resize(ref particles, Style.Most);
        var world = Object.World;
        for (; wanted > 0 && Count < Style.Most; wanted--)
        {
            var way = Vector3.Normalize(Vector3.Lerp(Vector3.Normalize(Style.Direction), RandomWay(), Style.Spread) + new Vector3(0, 1e-5f, 0));
            var start = Style.Area * new Vector3(Between(-0.5f, 0.5f), Between(-0.5f, 0.5f), Between(-0.5f, 0.5f));
            particles[Count++] = new()
            {
                Position = Vector3.Transform(start, world),
                Velocity = Vector3.TransformNormal(way, world) * Between(Style.Speed.Low, Style.Speed.High),
                Life = Between(Style.Life.Low, Style.Life.High),
                Size = Between(Style.Size.Low, Style.Size.High),
                Angle = Style.Spin == 0 ? 0 : Between(0, MathF.Tau),
                Spin = Between(-1, 1) * Style.Spin * MathF.Tau,
            };
        }
    }

    Vector3 RandomWay()
    {
        var way = new Vector3(Between(-1, 1), Between(-1, 1), Between(-1, 1));
        return way.LengthSquared() > 1e-6f ? Vector3.Normalize(way) : Vector3.UnitY;
    }

    float Between(float low, float high) => float.Lerp(low, high, luck.NextSingle());
}
