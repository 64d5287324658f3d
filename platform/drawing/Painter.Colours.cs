using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, changing a picture's colours costs many times as much as drawing it. So one that is drawn again with
// the same colours is changed once, and drawn from that copy.
public sealed partial class Painter
{
    private const int MostRecolouredPixels = 4 << 20, MostRecoloured = 1024;

    private readonly Dictionary<(SKImage Image, SKRectI Part, SKColorFilter Filter), Texture?> recoloured = [];
    private int recolouredPixels;

    // None at the first time: colours that are fading never come again.
    private (Texture Picture, SKRect Pixels)? Recoloured(SKImage image, SKRect pixels, SKColorFilter filter)
    {
        var part = SKRectI.Intersect(SKRectI.Ceiling(pixels, outwards: true), image.Info.Rect);
        if (part.Width <= 0 || part.Height <= 0 || part.Width * part.Height > MostRecolouredPixels / 4)
            return null;
        if (!recoloured.TryGetValue((image, part, filter), out var copy))
        {
            if (recoloured.Count >= MostRecoloured)
                ForgetRecoloured();
            recoloured[(image, part, filter)] = null;
            return null;
        }

        if (copy is null)
        {
            if (recolouredPixels > MostRecolouredPixels)
                ForgetRecoloured();
            recoloured[(image, part, filter)] = copy = Recolour(image, part, filter);
            recolouredPixels += part.Width * part.Height;
        }

        pixels.Offset(-part.Left, -part.Top);
        return (copy, pixels);
    }

    private static Texture Recolour(SKImage image, SKRectI part, SKColorFilter filter) => Texture.Paint(part.Width, part.Height, canvas =>
    {
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawImage(image, -part.Left, -part.Top, SKSamplingOptions.Default, paint);
    });

    private void ForgetRecoloured()
    {
        foreach (var copy in recoloured.Values)
            copy?.Dispose();
        recoloured.Clear();
        recolouredPixels = 0;
    }
}
