namespace Tessary.Platform.Ui.Events;

/// <summary>
/// What the controls on and below its node are about, where the same ones serve one thing after another: a click that was meant for the
/// last thing does not reach the next.
/// </summary>
public sealed class Topic : Component
{
    public object? Value { get; private set; }

    public static void Set(Node node, object? value) => node.GetOrAdd<Topic>().Value = value;
}
