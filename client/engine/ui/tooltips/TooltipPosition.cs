namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>The side of its target on which a tooltip lies.</summary>
public enum TooltipPosition
{
    Left,
    Top,
    Right,
    Bottom,
}
