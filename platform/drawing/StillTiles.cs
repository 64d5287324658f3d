using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>The tiles of a <see cref="StillRenderer"/> for one scale. Each tile is painted when it is first needed.</summary>
/// <param name="scale">The number of pixels per unit of the drawing.</param>
/// <param name="isForZoom">
/// Whether the tiles are only shown during a zoom. Their pictures are then less sharp, which saves memory.
/// </param>
internal sealed class StillTiles(float scale, bool isForZoom = false) : IDisposable
{
    private const int Side = 256;

    // Rows count downwards, like pixels.
    private readonly Dictionary<(int Column, int Row), Texture> tiles = [];

    public float Scale => scale;

    /// <summary>Whether a picture on the tiles was drawn less sharply in order to save memory.</summary>
    public bool IsSoft { get; private set; }

    /// <summary>Whether the drawing has changed since these tiles were painted.</summary>
    public bool IsOutdated { get; set; }

    public bool Cover(Rect area) => Missing(area) is null;

    /// <summary>Paints the tiles that are still missing in an area, with all cores.</summary>
    /// <param name="area">In local coordinates of the drawing.</param>
    /// <param name="draw">Draws the content, in local coordinates.</param>
    /// <param name="drawVeil">Draws something over the content, such as haze, in local coordinates.</param>
    /// <param name="map">Changes the colours of the content, but not of what <paramref name="drawVeil"/> draws.</param>
    public void Paint(Rect area, Action<Painter> draw, Action<Painter> drawVeil, ColorMap? map) =>
        PaintMissing(area, draw, drawVeil, map, PaintingJob.Paint);

    /// <summary>Like <see cref="Paint"/>, but paints only on the calling thread, so that the other cores stay free.</summary>
    public void PaintInBackground(
        Rect area, Action<Painter> draw, Action<Painter> drawVeil, ColorMap? map, CancellationToken cancellation) =>
        PaintMissing(area, draw, drawVeil, map, (count, paintTile) =>
        {
            for (var i = 0; i < count && !cancellation.IsCancellationRequested; i++)
                paintTile(i);
        });

    /// <summary>Draws the tiles that are already painted. Stretches them if the painter has another scale.</summary>
    public void Draw(Painter painter)
    {
        var seen = painter.Visible;
        var side = Side / scale;
        foreach (var ((column, row), tile) in tiles)
        {
            var area = new SKRect(column * side, -row * side, (column + 1) * side, -(row + 1) * side);
            if (area.Right <= seen.XMin || area.Left >= seen.XMax || area.Top <= seen.YMin || area.Bottom >= seen.YMax)
                continue;
            if (painter.UprightScale == scale)
                painter.Copy(tile, painter.Origin + new Vector2(column, row) * Side, Color.White);
            else
                painter.Draw(tile, SKRect.Create(Side, Side), area, Color.White);
        }
    }

    public void Dispose()
    {
        foreach (var tile in tiles.Values)
            tile.Dispose();
        tiles.Clear();
    }

    private void PaintMissing(
        Rect area, Action<Painter> draw, Action<Painter> drawVeil, ColorMap? map, Action<int, Action<int>> paintAll)
    {
        if (Missing(area) is not { } missing)
            return;
        DropFarFrom(area);
        var pixels = missing.Select(place => SKRect.Create(place.Column * Side, place.Row * Side, Side, Side))
            .Aggregate(SKRect.Union);
        using var drawing = Record(pixels, draw);
        using var veil = Record(pixels, drawVeil);
        var painted = new Texture?[missing.Count];
        paintAll(missing.Count, PaintTile);
        for (var i = 0; i < missing.Count; i++)
        {
            if (painted[i] is { } tile)
                tiles[missing[i]] = tile;
        }

        void PaintTile(int number)
        {
            var (column, row) = missing[number];
            var bitmap = new SKBitmap(Side, Side, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
            using (var canvas = new SKCanvas(bitmap))
            {
                canvas.Translate(pixels.Left - column * Side, pixels.Top - row * Side);
                drawing.Playback(canvas);
                map?.Apply(bitmap);
                veil.Playback(canvas);
            }

            painted[number] = new Texture(Finish(bitmap));
        }
    }

    private List<(int Column, int Row)>? Missing(Rect area)
    {
        List<(int Column, int Row)>? missing = null;
        var (columns, rows) = Places(area);
        for (var row = rows.First; row <= rows.Last; row++)
        {
            for (var column = columns.First; column <= columns.Last; column++)
            {
                if (!tiles.ContainsKey((column, row)))
                    (missing ??= []).Add((column, row));
            }
        }

        return missing;
    }

    private ((int First, int Last) Columns, (int First, int Last) Rows) Places(Rect area)
    {
        var side = Side / scale;
        return (
            ((int)MathF.Floor(area.XMin / side), (int)MathF.Floor(area.XMax / side)),
            ((int)MathF.Floor(-area.YMax / side), (int)MathF.Floor(-area.YMin / side)));
    }

    private void DropFarFrom(Rect area)
    {
        var (columns, rows) = Places(area);
        if (tiles.Count <= 3 * (columns.Last - columns.First + 1) * (rows.Last - rows.First + 1))
            return;
        foreach (var (place, tile) in tiles)
        {
            if (place.Column < columns.First - 1 || place.Column > columns.Last + 1 || place.Row < rows.First - 1
                || place.Row > rows.Last + 1)
            {
                tile.Dispose();
                tiles.Remove(place);
            }
        }
    }

    private SKPicture Record(SKRect pixels, Action<Painter> draw, bool waits = false)
    {
        using var recorder = new SKPictureRecorder();
        using var painter = new Painter { WaitsForPictures = waits, SparesMemory = isForZoom };
        var canvas = recorder.BeginRecording(SKRect.Create(pixels.Width, pixels.Height), useRTree: true);
        painter.Begin(canvas, new Vector2(pixels.Width, pixels.Height));
        painter.View = new Matrix3x2(scale, 0, 0, -scale, -pixels.Left, -pixels.Top);
        draw(painter);
        painter.End();
        IsSoft |= painter.HasSpared;
        var drawing = recorder.EndRecording();
        if (!painter.DrewCoarsely || waits)
            return drawing;

        // Some pictures were drawn blurred, because their sharp pixels were not decoded. By now, worker threads are decoding all
        // of them in parallel, so this records the drawing again and waits for the sharp pixels.
        drawing.Dispose();
        return Record(pixels, draw, waits: true);
    }

    // Marks a tile as opaque if all its pixels are opaque. It is then copied to the screen much faster.
    private static SKImage Finish(SKBitmap bitmap)
    {
        var hasHoles = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ContainsAnyInRange(0u, 0xFEFFFFFFu);
        var format = bitmap.Info.WithAlphaType(hasHoles ? SKAlphaType.Premul : SKAlphaType.Opaque);
        using var pixels = new SKPixmap(format, bitmap.GetPixels(), bitmap.RowBytes);
        return SKImage.FromPixels(pixels, static (_, owner) => ((SKBitmap)owner).Dispose(), bitmap);
    }
}
