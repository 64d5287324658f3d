using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Converts the platform's colours, matrices and rectangles to Skia's types.</summary>
public static class SkiaConversions
{
    public static SKColor ToSkia(this Color color) =>
        new(Color.ToByte(color.R), Color.ToByte(color.G), Color.ToByte(color.B), Color.ToByte(color.A));

    public static SKMatrix ToSkia(this in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>Keeps all numbers as they are, so the smaller y becomes <c>Top</c>.</summary>
    public static SKRect ToSkia(this Rect rect) => new(rect.XMin, rect.YMin, rect.XMax, rect.YMax);

    /// <summary>Divides the area around an inner rectangle into smaller rectangles. Some of them may be empty.</summary>
    internal static SKRectI[] Around(this SKRectI area, SKRectI inner) => inner is not { Width: > 0, Height: > 0 } ? [area] :
    [
        area with { Bottom = inner.Top },
        area with { Top = inner.Bottom },
        inner with { Left = area.Left, Right = inner.Left },
        inner with { Left = inner.Right, Right = area.Right },
    ];
}
