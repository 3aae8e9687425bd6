namespace Ostrelle.Engine;

/// <summary>Everything that sounds at the moment. The frame loop moves it on; a sound device, where there is one, listens.</summary>
public static class Sound
{
    /// <summary>A device that hasn't asked for so many seconds has gone to sleep, or was pulled out.</summary>
    const float Deaf = 2;

    // Replaced as a whole when it grows, since the device's thread walks it too.
    static volatile Voice[] voices = [];
    static readonly Lock Mixing = new();
    static volatile bool isAsked;
    static float secondsUnasked;

    /// <summary>The clicks of buttons and other widgets. Its volume is the player's effect volume.</summary>
    public static AudioSource Clicks { get; } = new();

    /// <summary>What a press sounds like on everything that has no sound of its own.</summary>
    public static AudioClip? ClickClip { get; set; }

    /// <summary>Somebody hears the samples: a device or a test.</summary>
    internal static bool HasListener { get; set; }

    internal static int VoicesInUse => voices.Count(voice => !voice.IsFree);

    /// <summary>Opens the sound device. Without one the game is silent and otherwise the same.</summary>
    public static void Open()
    {
        HasListener = SoundDevice.Open();
        if (!HasListener)
            Log.Warning("no sound device: the game is silent");
    }

    public static void Close()
    {
        HasListener = false;
        SoundDevice.Close();
    }

    /// <summary>Once a tick.</summary>
    public static void Step(float seconds)
    {
        foreach (var voice in voices)
        {
            if (voice.Source is { } source && !Guard.Run(source, (voice, seconds), static (_, turn) => turn.voice.Step(turn.seconds)))
                voice.Stop(0);
        }
        secondsUnasked = isAsked ? 0 : secondsUnasked + seconds;
        isAsked = false;
        if (secondsUnasked > Deaf)
            FreeUnheard();
    }

    /// <summary>What has ended fades away where it is heard. Nobody else would ever free its voice.</summary>
    static void FreeUnheard()
    {
        lock (Mixing)
            foreach (var voice in voices)
                voice.FreeIfEnded();
    }

    public static void StopAll()
    {
        foreach (var voice in voices)
            voice.Stop(0);
    }

    internal static void Start(AudioSource source, AudioClip clip, bool isOwn, float volume, float delay, Action? ended, float from = 0) =>
        FreeVoice().Start(source, clip, isOwn, volume, delay, ended, from);

    internal static void Stop(AudioSource source)
    {
        foreach (var voice in voices)
        {
            if (voice.Source == source)
                voice.Stop(source.FadeTime);
        }
    }

    internal static bool IsPlaying(AudioSource source)
    {
        foreach (var voice in voices)
        {
            if (voice.Source == source)
                return true;
        }
        return false;
    }

    internal static bool IsHeard(AudioClip clip) => Array.Exists(voices, voice => voice.Source != null && voice.Clip == clip);

    internal static Voice? OwnVoice(AudioSource source)
    {
        foreach (var voice in voices)
        {
            if (voice.Source == source && voice.IsOwn)
                return voice;
        }
        return null;
    }

    /// <summary>Fills stereo frames with everything that sounds. Called on the device's thread.</summary>
    internal static void Mix(Span<float> frames)
    {
        frames.Clear();
        isAsked = true;
        lock (Mixing)
            foreach (var voice in voices)
                voice.Mix(frames);
        foreach (ref var sample in frames)
            sample = Limit(sample);
    }

    /// <summary>Many sounds at once get dense, not harsh: what is loud bends towards 1 and never passes it.</summary>
    static float Limit(float sample)
    {
        const float knee = 0.7f;
        var over = MathF.Abs(sample) - knee;
        return over <= 0 ? sample : MathF.CopySign(knee + (1 - knee) * MathF.Tanh(over / (1 - knee)), sample);
    }

    static Voice FreeVoice()
    {
        foreach (var voice in voices)
        {
            if (voice.IsFree)
                return voice;
        }
        var count = voices.Length;
        voices = [.. voices, .. Enumerable.Range(0, 8).Select(_ => new Voice())];
        return voices[count];
    }
}
