namespace Tessary.Platform.Geometry;

/// <summary>A distance for each side of a rectangle, such as a padding, a margin or the width of a border.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public float Horizontal => Left + Right;
    public float Vertical => Top + Bottom;

    /// <summary>Reads one number for all sides, or "horizontal vertical", or "left top right bottom".</summary>
    public static Edges Parse(string text) => Numbers.Parse(text) switch
    {
        [var all] => new Edges(all, all, all, all),
        [var x, var y] => new Edges(x, y, x, y),
        [var left, var top, var right, var bottom] => new Edges(left, top, right, bottom),
        _ => throw new FormatException("expected one, two or four numbers: left top right bottom"),
    };
}
