namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>The side of the target on which the tooltip lies.</summary>
public enum TooltipPosition
{
    Left,
    Top,
    Right,
    Bottom,
}
