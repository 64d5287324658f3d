namespace Tessary.Platform.Ui.Events;

/// <summary>
/// Tells what the controls on and below its node are about, if they serve one thing after another, as the rows of a list do. A
/// click that was meant for the last thing does not reach the next.
/// </summary>
public sealed class Topic : Component
{
    /// <summary>The hash code of that thing, so that a number need not be boxed.</summary>
    public int Code { get; private set; }

    public static void Set<T>(Node node, T value) =>
        node.GetOrAdd<Topic>().Code = value is null ? 0 : EqualityComparer<T>.Default.GetHashCode(value);
}
