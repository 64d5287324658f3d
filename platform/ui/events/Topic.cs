namespace Tessary.Platform.Ui.Events;

/// <summary>
/// Identifies the item that a list row or another reused node shows at the moment. When the item changes, the controls on and
/// below the node ignore clicks for a moment, so that a click meant for the old item does not hit the new one.
/// </summary>
public sealed class Topic : Component
{
    /// <summary>The hash code of the item. Storing the item as an object would allocate memory if it is a number.</summary>
    public int Code { get; private set; }

    public static void Set<T>(Node node, T value) =>
        node.GetOrAdd<Topic>().Code = value is null ? 0 : EqualityComparer<T>.Default.GetHashCode(value);
}
