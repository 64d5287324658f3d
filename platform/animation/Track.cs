namespace Tessary.Platform.Animation;

/// <summary>The keyframes of one property of a node or component.</summary>
/// <param name="nodeName">Null for the player's own node.</param>
/// <param name="owner">The class of the component, or null for the node itself.</param>
/// <param name="place">Where it was written.</param>
internal abstract class Track(string? nodeName, Type? owner, Place place)
{
    private bool reported;

    public abstract float LastTime { get; }

    /// <summary>The nearest node of that name below the root; "a/b" is the nearest b below the nearest a.</summary>
    public static Node? FindNode(Node root, string? name)
    {
        var found = root;
        foreach (var step in name is null or "." ? [] : name.Split('/'))
        {
            var queue = new Queue<Node>(found.Children);
            while (queue.TryDequeue(out found) && found.Name != step)
            {
                foreach (var child in found.Children)
                    queue.Enqueue(child);
            }

            if (found is null)
                break;
        }

        return found;
    }

    /// <summary>What this moves below that root; a miss is reported once.</summary>
    public SceneObject? FindTarget(Node root)
    {
        var node = FindNode(root, nodeName);
        SceneObject? target = owner is null ? node : node?.Components.ToArray().FirstOrDefault(owner.IsInstanceOfType);
        if (target is null && !reported)
        {
            reported = true;
            place.Report(
                $"{root} has no node {nodeName ?? "of its own"}{(owner is null ? "" : $" with a {owner.Name}")} to animate");
        }

        return target;
    }

    /// <summary>Sets the value of that time.</summary>
    /// <param name="player">Who plays it.</param>
    /// <param name="target">What <see cref="FindTarget"/> found.</param>
    /// <param name="time">In seconds.</param>
    /// <param name="restingKey">The key whose value was set last, or -1; a value that rests is not set again.</param>
    public abstract void Apply(ClipPlayer player, SceneObject target, float time, ref int restingKey);
}
