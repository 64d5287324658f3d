namespace Tessary.Client.Core.Frame.Extensions;

public static class RectExtension
{
    /// <summary>
    /// How far to move a rectangle to get it inside another; if it is too large, its far edges win. The vertical part has the
    /// opposite sign: it is for rectangles whose y was counted from the top of the screen, and moves a position counted from
    /// below.
    /// </summary>
    public static Vector2 CalculateOffset(this Rect rectToMove, Rect targetRect) => new(
        rectToMove.XMax > targetRect.XMax ? targetRect.XMax - rectToMove.XMax : Math.Max(targetRect.XMin - rectToMove.XMin, 0),
        rectToMove.YMax > targetRect.YMax ? rectToMove.YMax - targetRect.YMax : Math.Min(rectToMove.YMin - targetRect.YMin, 0));
}
