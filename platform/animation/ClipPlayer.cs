namespace Tessary.Platform.Animation;

/// <summary>
/// Plays clips, which animate this component's node and the nodes below. In each frame, after the updates and before the tweens,
/// the clip advances and fires the events that it has reached. If an event starts another clip, the remaining events are skipped.
/// When a clip ends, the animated values stay as they are. An exception disables this component.
/// </summary>
public abstract class ClipPlayer : Component
{
    private const double Tolerance = 1e-5;

    private readonly Dictionary<Clip, (SceneObject? Target, int RestingKey)[]> bound = [];
    private Dictionary<Node, (Vector2 Home, Vector2 Shown)>? offsets;
    private (SceneObject? Target, int RestingKey)[]? targets;
    private bool startIsDue;

    private protected ClipPlayer()
    {
    }

    /// <summary>Raised when the clip reaches an event that has a name. The argument is the event's name.</summary>
    public event Action<string>? EventRaised;

    /// <summary>Multiplies the speed of the clip. At 0, the animation stands still.</summary>
    public float Speed { get; set; } = 1;

    internal bool IsListed { get; set; }

    private protected Clip? Playing { get; private set; }

    private protected bool Looping { get; set; }

    /// <summary>
    /// The time that has been played, in seconds from the clip's start. Keeps growing after the clip's end and through loops.
    /// </summary>
    private protected double Played { get; private set; }

    private protected bool HasReachedEnd => Playing is not null && HasPlayed(Playing.Length);

    /// <summary>
    /// Counts the calls of <see cref="Cue"/>. If the number changes while an event or a behaviour runs, that code has started
    /// another clip.
    /// </summary>
    private protected int CueCount { get; private set; }

    /// <summary>
    /// Advances the clip by the given time, multiplied by <see cref="Speed"/>. Runs in every frame. With 0 seconds, the clip
    /// shows its pose without advancing.
    /// </summary>
    public void Advance(float seconds)
    {
        try
        {
            if (Node.IsActiveInHierarchy)
                Step(Math.Max(seconds * Speed, 0));
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Animating {this}");
            Enabled = false;
        }
    }

    /// <summary>
    /// Moves the node away from its normal position by an offset. If other code has moved the node since the last call, the
    /// node's new position becomes its normal one.
    /// </summary>
    internal void Offset(Node node, Vector2 offset)
    {
        offsets ??= [];
        var rest =
            offsets.TryGetValue(node, out var last) && last.Shown == node.AnchoredPosition ? last.Home : node.AnchoredPosition;
        offsets[node] = (rest, node.AnchoredPosition = rest + offset);
    }

    protected override void OnEnable() => Stage.Get<ClipRunner>().Add(this);

    private protected abstract void Step(float seconds);

    private protected bool HasPlayed(double seconds) => Played + Tolerance >= seconds;

    /// <summary>Sets the clip to play and the time to start from. Events before that time do not fire.</summary>
    private protected void Cue(Clip? clip, bool loop, double time = 0)
    {
        Playing = clip;
        Looping = loop;
        Played = time;
        startIsDue = true;
        targets = null;
        CueCount++;
    }

    /// <summary>
    /// Advances the clip, shows the pose and fires the events that the clip has passed. False if the player has been destroyed or
    /// has switched to another clip meanwhile.
    /// </summary>
    private protected bool Run(double seconds)
    {
        if (Playing is not { } clip)
            return true;
        var cues = CueCount;
        var from = Played + (startIsDue ? -Tolerance : Tolerance);
        Played += seconds;
        startIsDue = false;
        var to = Played + Tolerance;
        Pose();
        var (round, last) = Looping && clip.Length > 0 ? ((long)(from / clip.Length), (long)(to / clip.Length)) : (0, 0);
        for (; round <= last && !clip.Events.IsEmpty; round++)
        {
            foreach (var item in clip.Events)
            {
                var time = round * (double)clip.Length + item.Time;
                if (time > from && time <= to && cues == CueCount && !IsDestroyed)
                    Fire(item);
            }
        }

        return cues == CueCount && !IsDestroyed;
    }

    private protected void Pose()
    {
        if (Playing is not { } clip)
            return;
        var cues = CueCount;
        var slots = targets ??= Bind(clip);
        var time = (float)(Looping && clip.Length > 0 ? Played % clip.Length : HasReachedEnd ? clip.Length : Played);
        for (var i = 0; i < slots.Length && cues == CueCount; i++)
        {
            if (slots[i].Target is { IsDestroyed: false } target)
                clip.Tracks[i].Apply(this, target, time, ref slots[i].RestingKey);
        }
    }

    private (SceneObject?, int)[] Bind(Clip clip)
    {
        if (!bound.TryGetValue(clip, out var slots))
            bound[clip] = slots = new (SceneObject?, int)[clip.Tracks.Length];
        for (var i = 0; i < slots.Length; i++)
            slots[i] = (slots[i].Target.OrNull() ?? clip.Tracks[i].FindTarget(Node), -1);
        return slots;
    }

    private void Fire(ClipEvent item)
    {
        if (item.Name is not null)
            EventRaised?.Invoke(item.Name);
        if (item.Call is not { } call)
            return;
        var dot = call.LastIndexOf('.');
        if (Track.FindNode(Node, dot < 0 ? null : call[..dot]) is { } node)
            Calls.Invoke(node, call[(dot + 1)..], item.Argument is null ? [] : [item.Argument]);
        else
            Log.Error($"{Node} has no node on which its animation could call {call}.");
    }
}
