using System.Text.Json.Nodes;

namespace Tessary.Art.Interface;

/// <summary>
/// Collects sprites and packs them in rows into image files. One unit of length in a drawing becomes 2.5 pixels in the file, and
/// 1.25 units in the layout of the game's interface. This is sharp enough for a 4K screen. A sprite that looks the same as before
/// stays in its old file. New and changed sprites go to new files.
/// </summary>
internal sealed class Sheet
{
    private const float Scale = 2.5f;
    private const int PixelsPerUnit = 200, Width = 2048, Gap = 8, MostLoss = 24;

    // The game always decodes a whole file, but several files at the same time, so sheets are split into small ones.
    private const int MostPixels = 1 << 20;

    private readonly List<(string Name, SKImage Image, SKPoint Border)> sprites = [];

    /// <summary>
    /// Adds a sprite. Its borders, which keep their width when the sprite is stretched, are measured from its outer edge, and are
    /// the same on opposite sides.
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
        Directory.CreateDirectory(folder);
        var table = Path.Combine(folder, "sprites.json");
        var places = FindUnchanged(folder, File.Exists(table) ? JsonNode.Parse(File.ReadAllText(table))!.AsObject() : []);
        var fresh = sprites.Where(sprite => !places.ContainsKey(sprite.Name)).OrderByDescending(sprite => sprite.Image.Height)
            .ToList();
        while (fresh.Count > 0)
            fresh.RemoveRange(0, Pack(folder, fresh, places));
        foreach (var unused in Directory.GetFiles(folder, "sheet*.webp")
            .Where(file => places.Values.All(place => place.File != Path.GetFileName(file))))
            File.Delete(unused);

        var entries = sprites.OrderBy(sprite => sprite.Name, StringComparer.Ordinal).Select(sprite =>
        {
            var (file, at) = places[sprite.Name];
            var sides = $"{Pixels(sprite.Border.X)}, {Pixels(sprite.Border.Y)}";
            return $$"""  "{{sprite.Name}}": {"file": "{{file}}", "rect": [{{at.X}}, {{at.Y}}, {{sprite.Image.Width}}, {{sprite.Image.Height}}], """
                + $$""" "pixelsPerUnit": {{PixelsPerUnit}}, "border": [{{sides}}, {{sides}}]}""".TrimStart();
        });
        File.WriteAllText(table, $"{{\n{string.Join(",\n", entries)}\n}}\n");
    }

    // Packs as many of the new and changed sprites as fit into a new file, and returns their number.
    private static int Pack(
        string folder, List<(string Name, SKImage Image, SKPoint Border)> fresh,
        Dictionary<string, (string File, SKPointI At)> places)
    {
        var file = Enumerable.Range(1, int.MaxValue).Select(n => n == 1 ? "sheet.webp" : $"sheet{n}.webp")
            .First(name => places.Values.All(place => place.File != name));
        using var surface = SKSurface.Create(new SKImageInfo(Width, Width * 2));
        int x = Gap, y = Gap, right = 0, bottom = 0, packed = 0;
        foreach (var (name, image, _) in fresh)
        {
            if (x + image.Width + Gap > Width)
                (x, y) = (Gap, bottom);
            var (nextX, nextY) = (AfterGap(x + image.Width), AfterGap(y + image.Height));
            if (packed > 0 && Math.Max(right, nextX) * Math.Max(bottom, nextY) > MostPixels)
                break;
            surface.Canvas.DrawImage(image, x, y, SKSamplingOptions.Default);
            places[name] = (file, new SKPointI(x, y));
            x = nextX;
            right = Math.Max(right, nextX);
            bottom = Math.Max(bottom, nextY);
            packed++;
        }

        using var picture = surface.Snapshot(SKRectI.Create(right, bottom));
        File.WriteAllBytes(Path.Combine(folder, file), picture.Encode(SKEncodedImageFormat.Webp, 95).ToArray());
        return packed;

        // Rounds up to a multiple of the gap, so that sprites still begin on whole pixels when the sheet is drawn at half size.
        static int AfterGap(int end) => (end + 2 * Gap - 1) / Gap * Gap;
    }

    private Dictionary<string, (string File, SKPointI At)> FindUnchanged(string folder, JsonObject table)
    {
        var files = table.Select(entry => (string)entry.Value!["file"]!).Distinct()
            .ToDictionary(file => file, file => SKBitmap.Decode(Path.Combine(folder, file)));
        Dictionary<string, (string, SKPointI)> found = [];
        foreach (var (name, image, _) in sprites)
        {
            if (table[name] is not { } entry
                || entry["rect"]!.AsArray().Select(side => (int)side!).ToArray() is not [var x, var y, var width, var height]
                || (width, height) != (image.Width, image.Height))
                continue;
            var file = (string)entry["file"]!;
            if (IsSame(image, files[file], new SKPointI(x, y)))
                found[name] = (file, new SKPointI(x, y));
        }

        return found;
    }

    // Compares only shape and brightness, since compression changes the colours in the files.
    private static bool IsSame(SKImage image, SKBitmap sheet, SKPointI at)
    {
        using var drawn = SKBitmap.FromImage(image);
        for (var y = 0; y < drawn.Height; y++)
        {
            for (var x = 0; x < drawn.Width; x++)
            {
                var (now, before) = (drawn.GetPixel(x, y), sheet.GetPixel(at.X + x, at.Y + y));
                if (Math.Abs(now.Alpha - before.Alpha) > 2 || now.Alpha > 200 && Math.Abs(Light(now) - Light(before)) > MostLoss)
                    return false;
            }
        }

        return true;

        static int Light(SKColor color) => (299 * color.Red + 587 * color.Green + 114 * color.Blue) / 1000;
    }

    private static int Pixels(float units) => (int)MathF.Round(units * Scale);
}
