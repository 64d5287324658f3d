namespace Tessary.Platform.Geometry;

/// <summary>
/// A rectangle with horizontal and vertical sides. Y grows upwards, so (<see cref="X"/>, <see cref="Y"/>) is the bottom left
/// corner.
/// </summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Rect(Vector2 min, Vector2 size) : this(min.X, min.Y, size.X, size.Y)
    {
    }

    public float XMin => X;
    public float YMin => Y;
    public float XMax => X + Width;
    public float YMax => Y + Height;
    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(XMax, YMax);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => Min + Size / 2;

    public static Rect FromMinMax(Vector2 min, Vector2 max) => new(min, max - min);

    public static Rect Lerp(Rect from, Rect to, float t) =>
        new(Vector2.Lerp(from.Min, to.Min, t), Vector2.Lerp(from.Size, to.Size, t));

    /// <summary>Reads "x y width height".</summary>
    public static Rect Parse(string text) => Numbers.Parse(text) is [var x, var y, var width, var height]
        ? new Rect(x, y, width, height)
        : throw new FormatException("expected four numbers: x y width height");

    /// <summary>
    /// Whether the point lies in the rectangle. The lower and left edges belong to the rectangle, the upper and right ones do
    /// not.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X < XMax && point.Y >= Y && point.Y < YMax;

    public bool Overlaps(Rect other) => other.XMax > X && other.X < XMax && other.YMax > Y && other.Y < YMax;

    /// <summary>Transforms the rectangle, and returns the bounding box of the result.</summary>
    public Rect Transformed(in Matrix3x2 matrix)
    {
        var half = Size / 2;
        var extent = Vector2.Abs(new Vector2(matrix.M11, matrix.M12) * half.X)
            + Vector2.Abs(new Vector2(matrix.M21, matrix.M22) * half.Y);
        return new Rect(Vector2.Transform(Center, matrix) - extent, extent * 2);
    }
}
