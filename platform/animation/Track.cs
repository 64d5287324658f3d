namespace Tessary.Platform.Animation;

/// <summary>The keyframes of one property of a node or component.</summary>
/// <param name="nodeName">The name of the node to animate. Null for the clip player's own node.</param>
/// <param name="owner">The class of the component that has the property. Null if the node itself has it.</param>
/// <param name="place">Where the track stands in the animation file, for error messages.</param>
internal abstract class Track(string? nodeName, Type? owner, Place place)
{
    private bool reported;

    public abstract float LastTime { get; }

    /// <summary>Finds the nearest node with this name below the root. "a/b" finds the nearest b below the nearest a.</summary>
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

    /// <summary>
    /// Finds the node or component that this track animates, at or below the root. Null if there is none, which is reported once.
    /// </summary>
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

    /// <summary>Sets the animated property to the value that it has at the given time.</summary>
    /// <param name="player">The component that plays the clip.</param>
    /// <param name="target">What <see cref="FindTarget"/> found.</param>
    /// <param name="time">In seconds.</param>
    /// <param name="restingKey">
    /// The index of the keyframe whose value was set last, or -1 if the last value lay between two keyframes. While the property
    /// stays at one keyframe, the value is not set again.
    /// </param>
    public abstract void Apply(ClipPlayer player, SceneObject target, float time, ref int restingKey);
}
