namespace Tessary.Client.Core.Frame.Extensions;

public static class RectExtension
{
    /// <summary>
    /// Returns how far to move a rectangle so that it lies inside another one. A rectangle that is too large still sticks out. In
    /// both rectangles, y counts downwards from the top of the screen, but a positive y in the result means upwards.
    /// </summary>
    public static Vector2 CalculateOffset(this Rect rectToMove, Rect targetRect) => new(
        rectToMove.XMax > targetRect.XMax ? targetRect.XMax - rectToMove.XMax : Math.Max(targetRect.XMin - rectToMove.XMin, 0),
        rectToMove.YMax > targetRect.YMax ? rectToMove.YMax - targetRect.YMax : Math.Min(rectToMove.YMin - targetRect.YMin, 0));
}
