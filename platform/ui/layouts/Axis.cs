namespace Tessary.Platform.Ui.Layouts;

/// <summary>A direction of layout. Widths are settled before heights, so a height may depend on a width.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}
