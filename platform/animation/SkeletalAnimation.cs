namespace Tessary.Platform.Animation;

/// <summary>
/// A figure whose bones are the nodes below it, with named animations that play one after another. The animations are the states
/// of an animator file, whose transitions are ignored. An animation that has nothing but a duration and events shows a still
/// picture for that time.
/// </summary>
public sealed class SkeletalAnimation : ClipPlayer
{
    private readonly Queue<(Clip Clip, bool Loop, float Delay)> waiting = new();

    /// <summary>Raised with an animation's name when it reaches its end, in a loop every time.</summary>
    public event Action<string>? Completed;

    public StateMachine? Animations { get; set; }

    /// <summary>The animation that loops from the start, unless another one was set by then.</summary>
    public string? StartingAnimation { get; set; }

    /// <summary>The name of what plays, or rests on its last pose.</summary>
    public string? Current => Playing?.Name;

    /// <summary>In seconds; null if there is no such animation.</summary>
    public float? DurationOf(string animation) => Animations?.FindClip(animation)?.Length;

    /// <summary>
    /// Plays the animation now, in place of all that play or wait. An unknown name is warned of and changes nothing.
    /// </summary>
    public void SetAnimation(string animation, bool loop)
    {
        if (Find(animation) is not { } clip)
            return;
        waiting.Clear();
        Cue(clip, loop);
    }

    /// <summary>
    /// Plays the animation after the last one that was set or added has played once or, with a delay, that many seconds after the
    /// last one's start.
    /// </summary>
    public void AddAnimation(string animation, bool loop, float delay = 0)
    {
        if (Playing is null)
            SetAnimation(animation, loop);
        else if (Find(animation) is { } clip)
            waiting.Enqueue((clip, loop, delay));
    }

    /// <summary>Ends what plays and waits; the pose stays.</summary>
    public void Clear()
    {
        waiting.Clear();
        Cue(null, loop: false);
    }

    protected override void OnWake()
    {
        if (StartingAnimation is not null && Playing is null)
            SetAnimation(StartingAnimation, loop: true);
    }

    private protected override void Step(float seconds)
    {
        if (Playing is not { } clip)
            return;
        var cues = Cues;
        var endsBefore = Played == 0 ? 0 : Ends(clip);
        if (!Run(seconds))
            return;
        var hasEnded = Ends(clip) > endsBefore;
        if (hasEnded)
            Completed?.Invoke(clip.Name);
        if (cues != Cues || !waiting.TryPeek(out var next))
            return;
        if (next.Delay > 0 ? HasPlayed(next.Delay) : hasEnded || (!Looping && HasReachedEnd))
        {
            waiting.Dequeue();
            Cue(next.Clip, next.Loop);
        }
    }

    private long Ends(Clip clip) =>
        !HasReachedEnd ? 0 : Looping && clip.Length > 0 ? Math.Max((long)(Played / clip.Length), 1) : 1;

    private Clip? Find(string animation)
    {
        var clip = Animations?.FindClip(animation);
        if (clip is null)
            Log.Warning($"{this} has no animation \"{animation}\".");
        return clip;
    }
}
