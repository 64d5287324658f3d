namespace Tessary.Platform.Ui.Events;

/// <summary>
/// What the controls on and below its node are about, where the same ones serve one thing after another: a click that was meant
/// for the last thing does not reach the next.
/// </summary>
public sealed class Topic : Component
{
    /// <summary>Its hash code, so that a number costs no memory.</summary>
    public int Code { get; private set; }

    public static void Set<T>(Node node, T value) =>
        node.GetOrAdd<Topic>().Code = value is null ? 0 : EqualityComparer<T>.Default.GetHashCode(value);
}
