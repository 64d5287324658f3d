namespace Tessary.Platform.Animation;

/// <summary>
/// Animates a figure whose bones are the nodes below this component's node. The figure's animations have names and play one after
/// another. Each animation is a state in an animator file; the file's transitions are ignored. During an animation without
/// tracks, the figure keeps its pose.
/// </summary>
public sealed class SkeletalAnimation : ClipPlayer
{
    private readonly Queue<(Clip Clip, bool Loop, float Delay)> waiting = new();

    /// <summary>Raised with the animation's name each time an animation reaches its end, also in a loop.</summary>
    public event Action<string>? Completed;

    public StateMachine? Animations { get; set; }

    /// <summary>The animation to loop from the moment this component wakes, unless another one is already playing.</summary>
    public string? StartingAnimation { get; set; }

    /// <summary>The name of the animation that is playing, or that has ended and still shows its last pose.</summary>
    public string? Current => Playing?.Name;

    /// <summary>In seconds; null if there is no such animation.</summary>
    public float? DurationOf(string animation) => Animations?.FindClip(animation)?.Length;

    /// <summary>
    /// Plays the animation immediately. The current animation ends, and the queue is emptied. An unknown name only logs a
    /// warning.
    /// </summary>
    public void SetAnimation(string animation, bool loop)
    {
        if (Find(animation) is not { } clip)
            return;
        waiting.Clear();
        Cue(clip, loop);
    }

    /// <summary>
    /// Adds the animation to the queue. Without a delay, it starts when the previous animation ends or completes a loop. With a
    /// delay, it starts that many seconds after the previous animation's start.
    /// </summary>
    public void AddAnimation(string animation, bool loop, float delay = 0)
    {
        if (Playing is null)
            SetAnimation(animation, loop);
        else if (Find(animation) is { } clip)
            waiting.Enqueue((clip, loop, delay));
    }

    /// <summary>Ends the current animation and empties the queue. The figure keeps its pose.</summary>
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
        var cues = CueCount;
        var endsBefore = Played == 0 ? 0 : Ends(clip);
        if (!Run(seconds))
            return;
        var hasEnded = Ends(clip) > endsBefore;
        if (hasEnded)
            Completed?.Invoke(clip.Name);
        if (cues != CueCount || !waiting.TryPeek(out var next))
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
