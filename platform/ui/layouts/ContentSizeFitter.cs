namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Gives its node the size that the node's text, image or layout group asks for. The node's pivot stays in place.
/// </summary>
public class ContentSizeFitter : LayoutController
{
    public FitMode Horizontal { get; set => Change(ref field, value); }

    public FitMode Vertical { get; set => Change(ref field, value); }

    internal bool Fits(Axis axis) => ModeOf(axis) != FitMode.None;

    protected internal override void Arrange(Axis axis)
    {
        if (!Fits(axis) || Layout.IsInGroup(Node))
            return;
        var wish = Layout.Measure(Node, axis);
        Node.SetSize(axis, ModeOf(axis) == FitMode.Min ? wish.Min : wish.Preferred);
    }

    private FitMode ModeOf(Axis axis) => axis == Axis.Horizontal ? Horizontal : Vertical;
}
