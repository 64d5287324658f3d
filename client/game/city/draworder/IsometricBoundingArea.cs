namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>
/// A footprint and the silhouette above it, in cells, on the axes X, Y and H = X - Y, which runs across the screen. Height
/// stretches the silhouette up the screen, towards smaller X and Y.
/// </summary>
public readonly struct IsometricBoundingArea(float x, float y, float width, float length, float height)
{
    public readonly float GroundMinX = x, GroundMaxX = x + width, GroundMinY = y, GroundMaxY = y + length;
    public readonly float MinX = x - height, MaxX = x + width, MinY = y - height, MaxY = y + length;
    public readonly float MinH = x - (y + length), MaxH = x + width - y;

    /// <summary>Nearly equal counts as equal.</summary>
    public static bool IsGreaterOrEqual(float a, float b) =>
        a >= b || b - a < 0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b));

    /// <summary>Silhouettes that only touch do not overlap.</summary>
    public bool IsOverlappingWith(in IsometricBoundingArea other) => !(
        IsGreaterOrEqual(MinH, other.MaxH) || IsGreaterOrEqual(other.MinH, MaxH) ||
        IsGreaterOrEqual(MinX, other.MaxX) || IsGreaterOrEqual(other.MinX, MaxX) ||
        IsGreaterOrEqual(MinY, other.MaxY) || IsGreaterOrEqual(other.MinY, MaxY));

    /// <summary>In front in the order of drawing: this one is drawn first, so on the screen it stands behind the other.</summary>
    public bool IsInFrontOf(in IsometricBoundingArea other)
    {
        if (IsGreaterOrEqual(GroundMinX, other.GroundMaxX))
            return false;
        if (IsGreaterOrEqual(other.GroundMinX, GroundMaxX))
            return true;
        if (IsGreaterOrEqual(GroundMinY, other.GroundMaxY))
            return false;
        return IsGreaterOrEqual(other.GroundMinY, GroundMaxY) || GroundMinX + GroundMinY < other.GroundMinX + other.GroundMinY;
    }
}
