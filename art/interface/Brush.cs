namespace Tessary.Art.Interface;

/// <summary>Paints shapes in the interface's materials: wood, parchment and brass.</summary>
internal sealed class Brush(SKCanvas canvas)
{
    public void Fill(SKPath path, SKShader shader) => Paint(path, new SKPaint { Shader = shader });

    public void Fill(SKPath path, SKColor color) => Paint(path, new SKPaint { Color = color });

    public void Fill(SKPath path, SKColor[] tone) => Fill(path, Down(path, tone));

    public void Line(SKPath path, SKColor color, float width, float drop = 0, float blur = 0) =>
        Paint(path, drop: drop, paint: new SKPaint
        {
            Color = color,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
            MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
        });

    public void Shadow(SKPath path, float blur, float drop, byte alpha = 120) => Paint(
        path, new SKPaint
        {
            Color = new SKColor(30, 16, 8, alpha),
            MaskFilter = SKMaskFilter.CreateBlur(
            SKBlurStyle.Normal, blur)
        }, drop);

    public void Erase(SKPath path) => Paint(path, new SKPaint { BlendMode = SKBlendMode.Clear });

    public void Inside(SKPath path, Action draw) => With(() => canvas.ClipPath(path, antialias: true), draw);

    public void Moved(SKMatrix matrix, Action draw) => With(() => canvas.Concat(matrix), draw);

    /// <summary>
    /// Paints wood grain or paper fibres as noise. <paramref name="across"/> and <paramref name="down"/> are the frequencies of
    /// the noise. The fibres run in the direction of the lower frequency.
    /// </summary>
    public void Grain(SKPath path, float across, float down, SKColor color, float strength, int seed = 3) =>
        Paint(path, new SKPaint
        {
            Shader = SKShader.CreatePerlinNoiseFractalNoise(across, down, 3, seed),
            ColorFilter = SKColorFilter.CreateColorMatrix([
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            strength * 4, 0, 0, 0, -strength * 2]),
        });

    public void WoodGrain(SKPath path, bool upright = false)
    {
        Grain(path, upright ? 0.09f : 0.006f, upright ? 0.006f : 0.09f, Outline, 0.5f);
        Grain(path, upright ? 0.16f : 0.01f, upright ? 0.01f : 0.16f, Hex("ffd79a"), 0.26f, 8);
    }

    /// <summary>A carved piece: dark outline, grain, a light upper and a dark lower edge.</summary>
    public void Wood(SKPath path, SKColor[] tone, Action? grain = null)
    {
        Line(path, Outline, 5);
        Fill(path, tone);
        Inside(path, () =>
        {
            (grain ?? (() => WoodGrain(path)))();
            Line(path, Shine.WithAlpha(150), 3, 1.5f);
            Line(path, Outline.WithAlpha(110), 4, -2, 1.2f);
            Line(path, Outline, 1.5f);
        });
    }

    /// <summary>Something let into the wood, with a shadow under its upper edge.</summary>
    public void Inlay(SKPath path, SKShader shader, float depth = 7, byte alpha = 130)
    {
        Line(path, Shine.WithAlpha(120), 2.5f, 1.5f);
        Fill(path, shader);
        Inside(path, () => Line(path, Outline.WithAlpha(alpha), depth, depth * 0.35f, depth * 0.6f));
        Line(path, Outline, 2);
    }

    public void Paper(SKPath path, float depth)
    {
        Inlay(path, Outwards(path.Bounds, 0.66f, [Parchment[0], Hex("fbedcb"), Parchment[1], Parchment[2]]), depth, 95);
        Grain(path, 0.02f, 0.03f, Hex("b98a4a"), 0.1f, 5);
    }

    public void Brass(SKPath path, float outline = 3.5f)
    {
        var box = path.Bounds;
        Line(path, Outline, outline);
        Fill(path, SKShader.CreateLinearGradient(
            box.Location, new SKPoint(box.Right, box.Bottom), BrassTone, [0, 0.45f, 1], SKShaderTileMode.Clamp));
        Inside(path, () => Line(path, White.WithAlpha(150), 1.6f, 1.2f));
    }

    public void Rivet(float x, float y, float radius)
    {
        Brass(Disc(x, y, radius), 2);
        Fill(Disc(x - radius * 0.3f, y - radius * 0.35f, radius * 0.32f), White.WithAlpha(200));
    }

    private void With(Action change, Action draw)
    {
        canvas.Save();
        change();
        draw();
        canvas.Restore();
    }

    private void Paint(SKPath path, SKPaint paint, float drop = 0)
    {
        using (paint)
        {
            paint.IsAntialias = true;
            With(() => canvas.Translate(0, drop), () => canvas.DrawPath(path, paint));
        }
    }
}
