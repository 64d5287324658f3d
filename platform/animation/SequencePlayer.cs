namespace Tessary.Platform.Animation;

/// <summary>Plays one clip on demand, and can be set to any moment of it.</summary>
public sealed class SequencePlayer : ClipPlayer
{
    /// <summary>Raised when it becomes <see cref="IsDone"/>.</summary>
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

    /// <summary>Play from the start whenever it is enabled.</summary>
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

    /// <summary>Whether it has played to its end with <see cref="SequenceWrap.None"/>.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Plays on from <see cref="Position"/>, or again from the start if it is done.</summary>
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

    /// <summary>Shows the pose of <see cref="Position"/> now, without events.</summary>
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
