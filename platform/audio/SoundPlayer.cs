namespace Tessary.Platform.Audio;

/// <summary>
/// Plays its own <see cref="Sound"/>, once or in a loop. Can play any number of other sounds at the same time, each of them once.
/// Disabling or destroying the player stops all of them. <see cref="IsPlaying"/> works even without a sound device.
/// </summary>
public sealed class SoundPlayer : Component
{
    private readonly List<Voice> voices = [];
    private Voice? own;

    /// <summary>The sound that <see cref="Play"/> starts. Setting it does not affect a sound that is already playing.</summary>
    public Sound? Sound { get; set; }

    public bool Loop
    {
        get;
        set
        {
            field = value;
            if (own is not null && IsSounding(own))
                own.Loops = value;
        }
    }

    /// <summary>From 0 to 1. A new volume also applies to sounds that are already playing.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            foreach (var voice in voices)
                voice.Volume = field;
        }
    } = 1;

    /// <summary>
    /// How many seconds <see cref="Sound"/> takes to fade in when it starts, and to fade out when it is stopped.
    /// </summary>
    public float Fade { get; set; }

    public bool PlayOnEnable { get; set; }

    /// <summary>Whether any sound of this player is still playing.</summary>
    public bool IsPlaying
    {
        get
        {
            foreach (var voice in voices)
            {
                if (IsSounding(voice))
                    return true;
            }

            return false;
        }
    }

    /// <summary>Plays <see cref="Sound"/> from its beginning. A sound that an earlier call started is stopped.</summary>
    [Callable]
    public void Play()
    {
        own?.IsStopped = true;
        own = Start(Sound, 1, Loop, fade: Fade);
    }

    /// <summary>
    /// Plays a sound once, without stopping other sounds. Null plays nothing. A pitch of 2 is an octave higher.
    /// </summary>
    public void PlayOneShot(Sound? sound, float loudness = 1, float pitch = 1) =>
        Start(sound, Math.Max(loudness, 0), loops: false, pitch);

    [Callable]
    public void Stop()
    {
        foreach (var voice in voices)
            voice.IsStopped = true;
        voices.Clear();
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected override void OnDisable() => Stop();

    private bool IsSounding(Voice voice) =>
        !voice.IsStopped && (voice.Loops || Time.Real - voice.StartTime < voice.Duration);

    private Voice? Start(Sound? sound, float loudness, bool loops, float pitch = 1, float fade = 0)
    {
        if (sound is null || !IsActiveAndEnabled)
            return null;
        voices.RemoveAll(voice => voice != own && !IsSounding(voice));
        var started = new Voice(sound, loudness, Time.Real) { Volume = Volume, Loops = loops, Pitch = pitch, Fade = fade };
        voices.Add(started);
        Stage.Get<AudioMixer>().Start(started);
        return started;
    }
}
