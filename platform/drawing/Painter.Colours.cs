using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, changing a picture's colours costs many times as much as drawing it. So a picture that is drawn again
// with the same colours is recoloured once, and drawn from that copy.
public sealed partial class Painter
{
    private const int MostRecolouredPixels = 4 << 20, MostRecoloured = 1024;

    private readonly KeptCopies<(SKImage Image, SKRectI Part, SKColorFilter Filter), Texture> recoloured = new();

    // Returns a copy of the picture in the filter's colours, or null if there is none. The copy is made when the picture is drawn
    // with the same filter for the second time. If the material has a `ColorMap`, the copy is made the first time.
    private (Texture Picture, SKRect Pixels)? Recoloured(SKImage image, SKRect pixels, SKColorFilter filter, Color tint)
    {
        var part = SKRectI.Intersect(SKRectI.Ceiling(pixels, outwards: true), image.Info.Rect);
        if (part.Width <= 0 || part.Height <= 0 || part.Width * part.Height > MostRecolouredPixels / (map is null ? 4 : 1))
            return null;
        var known = recoloured.Find((image, part, filter), frame);
        var copy = known?.Picture;
        if (copy is null)
        {
            if (recoloured.Count >= MostRecoloured || recoloured.Pixels > MostRecolouredPixels)
                recoloured.Forget(before: frame);
            if (recoloured.Count >= MostRecoloured || recoloured.Pixels > MostRecolouredPixels)
                return null;
            if (map is null && known is null)
            {
                recoloured.NoteOriginal((image, part, filter), frame);
                return null;
            }

            copy = map is null
                ? Recolour(image, part, filter)
                : Recolour(image, part, FilterFor(tint, isMapped: false), map);
            recoloured.Keep((image, part, filter), copy, frame);
        }

        pixels.Offset(-part.Left, -part.Top);
        return (copy, pixels);
    }

    private static Texture Recolour(SKImage image, SKRectI part, SKColorFilter filter) =>
        Texture.Paint(part.Width, part.Height, canvas =>
    {
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawImage(image, -part.Left, -part.Top, SKSamplingOptions.Default, paint);
    });

    private static Texture Recolour(SKImage image, SKRectI part, SKColorFilter? filter, ColorMap map)
    {
        using var bitmap = new SKBitmap(part.Width, part.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawImage(image, -part.Left, -part.Top, SKSamplingOptions.Default, paint);
        map.Apply(bitmap);
        return new Texture(SKImage.FromBitmap(bitmap));
    }
}
