namespace Tessary.Platform.Ui.Layouts;

/// <summary>How an <see cref="AspectRatioFitter"/> finds its node's size.</summary>
public enum AspectMode
{
    HeightFromWidth,
    WidthFromHeight,

    /// <summary>As large as fits into the parent.</summary>
    FitParent,

    /// <summary>As small as covers the parent, as for a backdrop.</summary>
    CoverParent,
}
