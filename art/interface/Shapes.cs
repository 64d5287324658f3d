/*
 * Builds the paths and gradient shaders that the sprites are drawn with, in units of the drawing,
 * which Sheet scales to pixels.
 */
using System.Globalization;

namespace Tessary.Art.Interface;

internal static class Shapes
{
    /// <summary>
    /// The invariant culture keeps the decimal point: with a decimal comma, 23.5 would be read as
    /// two numbers, 23 and 5.
    /// </summary>
    public static SKPath Svg(FormattableString data) => SKPath.ParseSvgPathData(data.ToString(CultureInfo.InvariantCulture));

    /// <summary>The rectangle, shrunk by the inset, with round corners.</summary>
    public static SKPath Round(SKRect box, float radius, float inset = 0)
    {
        // SKRect is a struct, so this shrinks a copy and not the caller's box.
        box.Inflate(-inset, -inset);
        using var path = new SKPathBuilder();
        path.AddRoundRect(box, radius, radius);
        return path.Detach();
    }

    public static SKPath Disc(float x, float y, float radius) =>
        Round(new SKRect(x - radius, y - radius, x + radius, y + radius), radius);

    public static SKPath Disc(SKRect box, float inset = 0) => Disc(box.MidX, box.MidY, box.Width / 2 - inset);

    public static SKPath Star(float x, float y, float radius, int points, float inner)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. Enumerable.Range(0, points * 2).Select(i =>
        {
            // Corners alternate between the outer and the inner radius, clockwise from the top:
            // with 5 points, i = 1 is an inner corner at 36°.
            var (sin, cos) = float.SinCosPi((float)i / points);
            var reach = i % 2 == 0 ? radius : radius * inner;
            return new SKPoint(x + sin * reach, y - cos * reach);
        }).ToArray()]);
        return path.Detach();
    }

    public static SKShader Down(SKPath path, SKColor[] tone) => SKShader.CreateLinearGradient(
        new SKPoint(0, path.Bounds.Top), new SKPoint(0, path.Bounds.Bottom), tone, SKShaderTileMode.Clamp);

    /// <summary>
    /// The reach is a share of the box's width, so 0.5 ends at its sides; beyond that the last
    /// colour goes on.
    /// </summary>
    public static SKShader Outwards(SKRect box, float reach, SKColor[] tone) =>
        SKShader.CreateRadialGradient(new SKPoint(box.MidX, box.MidY), box.Width * reach, tone, SKShaderTileMode.Clamp);
}
