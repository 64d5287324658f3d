namespace Tessary.Platform.Animation;

/// <summary>Plays one clip on demand, from any <see cref="Position"/>.</summary>
public sealed class SequencePlayer : ClipPlayer
{
    /// <summary>Raised when the clip ends, if <see cref="Wrap"/> is <see cref="SequenceWrap.None"/>.</summary>
    public event Action? Finished;

    public Clip? Clip
    {
        get;
        set
        {
            field = value;
            Position = 0;
        }
    }

    public SequenceWrap Wrap
    {
        get;
        set
        {
            field = value;
            Looping = value == SequenceWrap.Loop;
        }
    } = SequenceWrap.None;

    /// <summary>Whether to play the clip from its start whenever this component is enabled.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>In seconds; 0 without a clip.</summary>
    public float Duration => Clip?.Length ?? 0;

    /// <summary>
    /// Seconds from the clip's start. Setting the position skips the events before it. The new pose shows in the next frame if
    /// the clip is playing, and otherwise only after <see cref="Evaluate"/>.
    /// </summary>
    public float Position
    {
        get => (float)(Looping && Duration > 0 ? Played % Duration : Math.Min(Played, Duration));
        set
        {
            IsDone = false;
            Cue(Clip, Looping, Math.Clamp(value, 0, Duration));
        }
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Whether the clip has ended. Stays false unless <see cref="Wrap"/> is <see cref="SequenceWrap.None"/>.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Plays from <see cref="Position"/>, or from the start if <see cref="IsDone"/> is true.</summary>
    [Callable]
    public void Play()
    {
        if (IsDone)
            Position = 0;
        IsPlaying = true;
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Stops playing and returns to the start of the clip. The animated nodes keep their present pose.</summary>
    [Callable]
    public void Stop()
    {
        if (IsPlaying)
            Evaluate();
        IsPlaying = false;
        Position = 0;
    }

    /// <summary>Shows the pose at <see cref="Position"/> immediately, without firing events.</summary>
    public void Evaluate() => Pose();

    protected override void OnEnable()
    {
        base.OnEnable();
        if (!PlayOnEnable)
            return;
        IsPlaying = true;
        Position = 0;
        Evaluate();
    }

    private protected override void Step(float seconds)
    {
        if (!IsPlaying || !Run(seconds) || Wrap != SequenceWrap.None || !HasPlayed(Duration))
            return;
        IsPlaying = false;
        IsDone = true;
        Finished?.Invoke();
    }
}
