namespace Tessary.Platform.Ui.Layouts;

/// <summary>Sizes its node, around the pivot, to what the node's text, image or group asks for.</summary>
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
