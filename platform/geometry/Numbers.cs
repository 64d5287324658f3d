using System.Globalization;

namespace Tessary.Platform.Geometry;

/// <summary>
/// Reads texts that contain several numbers, such as "10 20.5". Content files use them for sizes and positions.
/// </summary>
public static class Numbers
{
    /// <summary>Reads numbers separated by blanks, with a point as decimal mark.</summary>
    public static float[] Parse(string text) => Array.ConvertAll(
        text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
        word => float.Parse(word, CultureInfo.InvariantCulture));

    /// <summary>Reads "x y", or a single number that is used for both x and y.</summary>
    public static Vector2 ParseVector(string text) => Parse(text) switch
    {
        [var both] => new Vector2(both),
        [var x, var y] => new Vector2(x, y),
        _ => throw new FormatException("expected one or two numbers"),
    };
}
