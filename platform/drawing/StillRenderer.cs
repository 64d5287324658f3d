using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// A large drawing that seldom changes, such as a landscape. Without a graphics card it is painted once, in tiles, as they come
/// into view; panning then only copies them.
/// </summary>
public abstract class StillRenderer : WorldRenderer
{
    private const int TileSide = 256;

    // How far the tiles are stretched during a zoom before they are painted anew.
    private const float MostStretch = 2;

    // Frames until tiles are painted again whose pictures were still on their way.
    private const int Patience = 5;

    private readonly Dictionary<(int Column, int Row), Texture> tiles = [];
    private readonly List<(int Column, int Row)> missing = [], coarse = [];
    private Painter? tilePainter;
    private float tileScale;
    private int coarseSince;
    private (float Scale, int Frame) lastDrawn;
    private bool isPaintingTiles;

    /// <summary>
    /// What <see cref="DrawStill"/> is to multiply its colours with. It is white where the <see cref="WorldRenderer.Color"/> is laid
    /// over all of it at once, which is much faster.
    /// </summary>
    protected Color Tint => isPaintingTiles ? Color.White : Color;

    /// <summary>Call it whenever <see cref="DrawStill"/> would draw something else.</summary>
    protected void Repaint()
    {
        foreach (var tile in tiles.Values)
            tile.Dispose();
        tiles.Clear();
        coarse.Clear();
        missing.Clear();
    }

    /// <summary>Only what lies in <see cref="Painter.Visible"/> needs drawing.</summary>
    protected abstract void DrawStill(Painter painter);

    protected sealed override void Draw(Painter painter)
    {
        var scale = painter.UprightScale;
        if (!painter.IsSoftware || scale == 0)
        {
            DrawStill(painter);
            return;
        }

        var isZooming = lastDrawn.Frame == Time.Frame - 1 && lastDrawn.Scale != scale;
        lastDrawn = (scale, Time.Frame);
        if (scale != tileScale && !(isZooming && Math.Max(scale / tileScale, tileScale / scale) < MostStretch))
        {
            Repaint();
            tileScale = scale;
        }

        // The tiles have the material's look already.
        painter.SetLook(null, 1);
        DrawTiles(painter);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Repaint();
        tilePainter?.Dispose();
        tilePainter = null;
    }

    // Rows count downwards, like pixels.
    private void DrawTiles(Painter painter)
    {
        var (seen, side) = (painter.Visible, TileSide / tileScale);
        var (left, right) = ((int)MathF.Floor(seen.XMin / side), (int)MathF.Floor(seen.XMax / side));
        var (top, bottom) = ((int)MathF.Floor(-seen.YMax / side), (int)MathF.Floor(-seen.YMin / side));
        if (tiles.Count > 3 * (right - left + 1) * (bottom - top + 1))
            DropTilesOutside(new Rect(left - 1, top - 1, right - left + 3, bottom - top + 3));
        if (coarse.Count > 0 && Time.Frame - coarseSince >= Patience)
        {
            foreach (var place in coarse)
            {
                if (tiles.Remove(place, out var tile))
                    tile.Dispose();
            }

            coarse.Clear();
        }

        for (var row = top; row <= bottom; row++)
        {
            for (var column = left; column <= right; column++)
            {
                if (!tiles.ContainsKey((column, row)))
                    missing.Add((column, row));
            }
        }

        if (missing.Count > 0)
            PaintMissing();
        for (var row = top; row <= bottom; row++)
        {
            for (var column = left; column <= right; column++)
            {
                var tile = tiles[(column, row)];
                if (painter.UprightScale == tileScale)
                {
                    painter.Copy(tile, painter.Origin + new Vector2(column, row) * TileSide, Color.White);
                    continue;
                }

                var area = new SKRect(column * side, -row * side, (column + 1) * side, -(row + 1) * side);
                painter.Draw(tile, SKRect.Create(TileSide, TileSide), area, Color.White);
            }
        }
    }

    private void DropTilesOutside(Rect kept)
    {
        foreach (var (place, tile) in tiles)
        {
            if (!kept.Contains(new Vector2(place.Column, place.Row)) && tiles.Remove(place))
                tile.Dispose();
        }
    }

    private void PaintMissing()
    {
        var area = missing.Select(place => SKRect.Create(place.Column * TileSide, place.Row * TileSide, TileSide, TileSide))
            .Aggregate(SKRect.Union);
        var bitmaps = missing.ConvertAll(_ => new SKBitmap(TileSide, TileSide, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var parts = bitmaps.Zip(missing, (bitmap, place) =>
        {
            var canvas = new SKCanvas(bitmap);
            canvas.Translate(area.Left - place.Column * TileSide, area.Top - place.Row * TileSide);
            return canvas;
        }).ToList();
        using (var drawing = Record(area))
            PaintingJob.Paint(drawing, parts);
        parts.ForEach(canvas => canvas.Dispose());
        foreach (var (place, bitmap) in missing.Zip(bitmaps))
            tiles[place] = new Texture(Finish(bitmap));
        if (tilePainter!.DrewCoarsely)
        {
            coarse.AddRange(missing);
            coarseSince = Time.Frame;
        }

        missing.Clear();
    }

    private SKPicture Record(SKRect area)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(area.Width, area.Height), useRTree: true);
        var painter = tilePainter ??= new Painter();
        painter.DrewCoarsely = false;
        painter.Begin(canvas, new Vector2(area.Width, area.Height));
        painter.View = new Matrix3x2(tileScale, 0, 0, -tileScale, -area.Left, -area.Top);
        painter.SetLook(Material, 1);
        var look = painter.FilterFor(Color);
        painter.SetLook(null, 1);
        isPaintingTiles = true;
        try
        {
            if (look is not null)
                painter.PushLayer(filter: look);
            if (painter.Enter(Matrix3x2.Identity, LocalBounds))
                DrawStill(painter);
        }
        finally
        {
            isPaintingTiles = false;
            painter.End();
        }

        return recorder.EndRecording();
    }

    // Opaque pixels are copied to the screen much faster.
    private static SKImage Finish(SKBitmap bitmap)
    {
        using (bitmap)
        {
            var hasHoles = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ContainsAnyInRange(0u, 0xFEFFFFFFu);
            var format = bitmap.Info.WithAlphaType(hasHoles ? SKAlphaType.Premul : SKAlphaType.Opaque);
            return SKImage.FromPixelCopy(format, bitmap.GetPixels(), bitmap.RowBytes);
        }
    }
}
