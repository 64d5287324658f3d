using System.Globalization;

namespace Tessary.Platform.Geometry;

/// <summary>Reads the number lists that content files are written in.</summary>
public static class Numbers
{
    /// <summary>Reads numbers separated by blanks, with a point as decimal mark.</summary>
    public static float[] Parse(string text) => Array.ConvertAll(
        text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
        word => float.Parse(word, CultureInfo.InvariantCulture));

    /// <summary>Reads "x y", or one number for both.</summary>
    public static Vector2 ParseVector(string text) => Parse(text) switch
    {
        [var both] => new Vector2(both),
        [var x, var y] => new Vector2(x, y),
        _ => throw new FormatException("expected one or two numbers"),
    };
}
