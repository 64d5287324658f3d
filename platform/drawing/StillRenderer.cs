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
    private const float MostStretch = 1.4f;

    private readonly Dictionary<(int Column, int Row), Texture> tiles = [];
    private readonly List<(int Column, int Row)> coarse = [];
    private Painter? tilePainter;
    private float tileScale;
    private (float Scale, int Frame) lastDrawn;

    /// <summary>Call it whenever <see cref="DrawStill"/> would draw something else.</summary>
    protected void Repaint()
    {
        foreach (var tile in tiles.Values)
            tile.Dispose();
        tiles.Clear();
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

        foreach (var place in coarse)
        {
            if (tiles.Remove(place, out var tile))
                tile.Dispose();
        }

        coarse.Clear();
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
        for (var row = top; row <= bottom; row++)
        {
            for (var column = left; column <= right; column++)
            {
                if (!tiles.TryGetValue((column, row), out var tile))
                    tiles[(column, row)] = tile = PaintTile(column, row);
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

    private Texture PaintTile(int column, int row) => Texture.Paint(TileSide, TileSide, canvas =>
    {
        var painter = tilePainter ??= new Painter();
        painter.DrewCoarsely = false;
        painter.Begin(canvas, new Vector2(TileSide));
        painter.View = new Matrix3x2(tileScale, 0, 0, -tileScale, -column * TileSide, -row * TileSide);
        painter.SetLook(Material, 1);
        if (painter.Enter(Matrix3x2.Identity, LocalBounds))
            DrawStill(painter);
        painter.End();
        if (painter.DrewCoarsely)
            coarse.Add((column, row));
    });
}
