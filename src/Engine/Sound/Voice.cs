namespace Ostrelle.Engine;

/// <summary>
/// One sounding clip. It has two halves: the game's, which runs on game time and decides when the sound has ended,
/// and the device's, which turns samples into frames on the device's own thread and may lag a little behind.
/// </summary>
sealed class Voice
{
    const float Rounding = 0.001f;

    float volumeFactor;
    float delay;
    Action? ended;
    bool isBegun;

    volatile float volume;
    volatile float pitch;
    volatile bool isLooping;
    volatile bool isStopped;
    volatile bool isHeard;
    volatile int fadeFrames;
    PackedSamples? samples;
    int channels;
    readonly short[] piece = new short[2 * (PackedSamples.PieceLength + 1)];
    int pieceNumber;
    double rate;
    double position;
    float heardVolume;

    public AudioSource? Source { get; private set; }
    public AudioClip Clip { get; private set; } = null!;
    public bool IsOwn { get; private set; }
    public float Time { get; private set; }

    public bool IsFree => Source == null && !isHeard;

    public void Start(AudioSource source, AudioClip clip, bool isOwn, float volumeFactor, float delay, Action? ended, float from)
    {
        (Source, Clip, IsOwn, this.ended) = (source, clip, isOwn, ended);
        (this.volumeFactor, this.delay, Time, isBegun) = (volumeFactor, delay, from, false);
        if (delay <= Rounding)
            Follow(source);
    }

    public void Stop(float fadeTime)
    {
        if (IsOwn && Source is not null)
            Clip.LeftAt = Time;
        fadeFrames = (int)(fadeTime * AudioClip.StandardRate);
        isStopped = true;
        Source = null;
        ended = null;
    }

    public void Step(float seconds)
    {
        delay -= seconds;
        if (delay > Rounding)
            return;
        Follow(Source!);
        // music that is still being made hasn't begun yet
        if (Sound.HasListener && !isBegun)
            return;
        Time += seconds * pitch;
        if (isLooping || Time < Clip.Length - Rounding)
            return;
        var call = ended;
        Source = null;
        ended = null;
        call?.Invoke();
    }

    void Follow(AudioSource source)
    {
        volume = source.Volume * volumeFactor;
        pitch = source.Pitch;
        isLooping = IsOwn && source.Loop;
        if (!isBegun && Sound.HasListener)
            Begin();
    }

    /// <summary>Loops are long and may start late, while their samples are being made; what ends must be there at once.</summary>
    void Begin()
    {
        if (isLooping && !Clip.IsMade)
        {
            Clip.Prepare();
            return;
        }
        isBegun = true;
        samples = Clip.Samples;
        channels = samples.Channels;
        pieceNumber = -1;
        rate = Clip.Rate / (double)AudioClip.StandardRate;
        position = Time * Clip.Rate;
        // in the midst of a sound, its first sample would be a click
        heardVolume = Time > 0 ? 0 : volume;
        isStopped = false;
        isHeard = samples.Length > 0;
    }

    public void Mix(Span<float> frames)
    {
        if (!isHeard)
            return;
        // The volume glides over the block, so that neither a slider nor a stop is heard as a click.
        var count = frames.Length / 2;
        var target = isStopped ? Faded(count) : volume;
        var glide = (target - heardVolume) / count;
        var step = rate * pitch;
        var length = samples!.Length;
        for (var i = 0; i < count; i++)
        {
            if (position >= length)
            {
                if (!isLooping)
                {
                    FallSilent();
                    return;
                }
                position %= length;
            }
            heardVolume += glide;
            var at = Unpack((int)position);
            var part = (float)(position - (int)position);
            frames[2 * i] += heardVolume * Between(at, part);
            frames[2 * i + 1] += heardVolume * Between(at + channels - 1, part);
            position += step;
        }
        heardVolume = target;
        if (isStopped && target == 0)
            FallSilent();
    }

    public void FreeIfEnded()
    {
        if (Source == null)
            FallSilent();
    }

    /// <summary>A song would stay in memory for as long as nothing else needs this voice.</summary>
    void FallSilent()
    {
        samples = null;
        isHeard = false;
    }

    /// <summary>How loud a stopped sound still is after so many more frames.</summary>
    float Faded(int count)
    {
        var left = Math.Max(fadeFrames - count, 0);
        var faded = left == 0 ? 0 : heardVolume * left / fadeFrames;
        fadeFrames = left;
        return faded;
    }

    /// <summary>Where a frame lies in the unpacked piece.</summary>
    int Unpack(int frame)
    {
        var (number, at) = Math.DivRem(frame, PackedSamples.PieceLength);
        if (number != pieceNumber)
            samples!.Read(pieceNumber = number, piece);
        return at * channels;
    }

    float Between(int at, float part) => (piece[at] + (piece[at + channels] - piece[at]) * part) / short.MaxValue;
}
