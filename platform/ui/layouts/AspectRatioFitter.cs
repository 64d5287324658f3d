namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Keeps the ratio between the width and height of its node. For <see cref="AspectMode.FitParent"/> and
/// <see cref="AspectMode.CoverParent"/>, set the node's anchors to the corners of the parent. With other anchors, the node may
/// not adapt when the parent is resized.
/// </summary>
public class AspectRatioFitter : LayoutController
{
    public AspectMode Mode { get; set => Change(ref field, value); }

    /// <summary>The width divided by the height.</summary>
    public float Ratio { get; set => Change(ref field, value); } = 1;

    /// <summary>The fitter never makes the node wider than this, even if the height then no longer fits the ratio.</summary>
    public float MaxWidth { get; set => Change(ref field, value); } = float.PositiveInfinity;

    protected internal override void Arrange(Axis axis)
    {
        if (Ratio <= 0)
            return;
        var outer = Node.Parent?.Size ?? default;
        var height = Mode switch
        {
            AspectMode.HeightFromWidth => Node.Size.X / Ratio,
            AspectMode.WidthFromHeight => Node.Size.Y,
            AspectMode.FitParent => Math.Min(outer.Y, outer.X / Ratio),
            _ => Math.Max(outer.Y, outer.X / Ratio),
        };
        if (Mode != AspectMode.HeightFromWidth)
            Node.SetSize(Axis.Horizontal, Math.Min(height * Ratio, MaxWidth));
        if (Mode != AspectMode.WidthFromHeight)
            Node.SetSize(Axis.Vertical, height);
    }
}
