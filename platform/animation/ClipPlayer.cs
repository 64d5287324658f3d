namespace Tessary.Platform.Animation;

/// <summary>
/// Plays clips, which animate this component's node and the nodes below. Each frame advances the clip after the updates and
/// before the tweens, and fires all events that have come due. If an event starts another clip, the remaining events are skipped.
/// When a clip ends, the animated values stay as they are. An exception disables the player.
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

    /// <summary>Raised with the name of a clip event that has one.</summary>
    public event Action<string>? EventRaised;

    /// <summary>Multiplies the time; 0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    internal bool IsListed { get; set; }

    private protected Clip? Playing { get; private set; }

    private protected bool Looping { get; set; }

    /// <summary>Seconds since the clip's start; it runs on past the end and through loops.</summary>
    private protected double Played { get; private set; }

    private protected bool HasReachedEnd => Playing is not null && HasPlayed(Playing.Length);

    /// <summary>
    /// Rises with every <see cref="Cue"/>, so that a step notices when an event or behaviour that it called plays something else.
    /// </summary>
    private protected int Cues { get; private set; }

    /// <summary>
    /// Advances the clip by that many seconds times <see cref="Speed"/>, as every frame does. 0 shows the pose without moving on.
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

    /// <summary>Shows the node at that distance from the position that other code last gave it.</summary>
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
        Cues++;
    }

    /// <summary>Plays on, shows the pose and fires the events on the way; false if one of them has changed what plays.</summary>
    private protected bool Run(double seconds)
    {
        if (Playing is not { } clip)
            return true;
        var cues = Cues;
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
                if (time > from && time <= to && cues == Cues && !IsDestroyed)
                    Fire(item);
            }
        }

        return cues == Cues && !IsDestroyed;
    }

    private protected void Pose()
    {
        if (Playing is not { } clip)
            return;
        var cues = Cues;
        var slots = targets ??= Bind(clip);
        var time = (float)(Looping && clip.Length > 0 ? Played % clip.Length : HasReachedEnd ? clip.Length : Played);
        for (var i = 0; i < slots.Length && cues == Cues; i++)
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
