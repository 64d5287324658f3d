namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>
/// The area that a building covers on the isometric map, in cells. The Ground fields are the limits of its footprint. The other
/// fields are the limits of its silhouette, which rises up the screen, towards smaller X and Y. H is X - Y, the axis that runs
/// from left to right on the screen.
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

    /// <summary>Whether this building must be drawn before the other, because it stands behind the other on the screen.</summary>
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
