namespace Tessary.Art.Interface;

/// <summary>
/// Collects sprites and packs them in rows. One drawing unit is 1¼ canvas units, drawn sharp enough for a 4K screen.
/// </summary>
internal sealed class Sheet
{
    private const float Scale = 2.5f;
    private const int PixelsPerUnit = 200, Width = 2048, Gap = 8;

    private readonly List<(string Name, SKImage Image, SKPoint Border)> sprites = [];

    /// <summary>
    /// Adds a sprite. The borders that don't stretch are given from its outer edge, the same on opposite sides.
    /// </summary>
    public void Add(string name, float width, float height, Action<Brush, SKRect> draw, float borderX = 0, float borderY = 0)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Pixels(width), Pixels(height)));
        surface.Canvas.Scale(Scale);
        draw(new Brush(surface.Canvas), SKRect.Create(width, height));
        sprites.Add((name, surface.Snapshot(), new SKPoint(borderX, borderY)));
    }

    public void Save(string folder)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Width * 2));
        var entries = new SortedSet<string>(StringComparer.Ordinal);
        int x = Gap, y = Gap, bottom = 0;
        foreach (var (name, image, border) in sprites.OrderByDescending(sprite => sprite.Image.Height))
        {
            if (x + image.Width + Gap > Width)
                (x, y) = (Gap, bottom);
            surface.Canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
            var sides = $"{Pixels(border.X)}, {Pixels(border.Y)}";
            entries.Add($$"""  "{{name}}": {"file": "sheet.webp", "rect": [{{x}}, {{y}}, {{image.Width}}, {{image.Height}}], """
                + $$""" "pixelsPerUnit": {{PixelsPerUnit}}, "border": [{{sides}}, {{sides}}]}""".TrimStart());
            x += image.Width + Gap;
            bottom = Math.Max(bottom, y + image.Height + Gap);
        }

        Directory.CreateDirectory(folder);
        using var picture = surface.Snapshot(SKRectI.Create(Width, bottom));
        File.WriteAllBytes(Path.Combine(folder, "sheet.webp"), picture.Encode(SKEncodedImageFormat.Webp, 95).ToArray());
        File.WriteAllText(Path.Combine(folder, "sprites.json"), $"{{\n{string.Join(",\n", entries)}\n}}\n");
    }

    private static int Pixels(float units) => (int)MathF.Round(units * Scale);
}
