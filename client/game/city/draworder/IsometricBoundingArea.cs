namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>Finds out which of two buildings hides the other. H is the horizontal position on the screen.</summary>
public readonly struct IsometricBoundingArea(float x, float y, float width, float length, float height)
{
    public readonly float GroundMinX = x, GroundMaxX = x + width, GroundMinY = y, GroundMaxY = y + length;
    public readonly float MinX = x - height, MaxX = x + width, MinY = y - height, MaxY = y + length;
    public readonly float MinH = x - (y + length), MaxH = x + width - y;

    /// <summary>Treats nearly equal numbers as equal.</summary>
    public static bool IsGreaterOrEqual(float a, float b) =>
        a >= b || b - a < 0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b));

    /// <summary>Areas that only touch do not overlap.</summary>
    public bool IsOverlappingWith(in IsometricBoundingArea other) => !(
        IsGreaterOrEqual(MinH, other.MaxH) || IsGreaterOrEqual(other.MinH, MaxH) ||
        IsGreaterOrEqual(MinX, other.MaxX) || IsGreaterOrEqual(other.MinX, MaxX) ||
        IsGreaterOrEqual(MinY, other.MaxY) || IsGreaterOrEqual(other.MinY, MaxY));

    /// <summary>Despite its name, returns true if this building stands behind the other one.</summary>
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
