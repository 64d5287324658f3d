namespace Tessary.Platform.Ui.Layouts;

/// <summary>An axis of the layout. Widths are computed before heights, so a height may depend on a width.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}
