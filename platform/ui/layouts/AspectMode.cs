namespace Tessary.Platform.Ui.Layouts;

/// <summary>How an <see cref="AspectRatioFitter"/> computes its node's size.</summary>
public enum AspectMode
{
    HeightFromWidth,
    WidthFromHeight,

    /// <summary>The largest size that fits into the parent.</summary>
    FitParent,

    /// <summary>The smallest size that covers the whole parent, as for a background picture.</summary>
    CoverParent,
}
