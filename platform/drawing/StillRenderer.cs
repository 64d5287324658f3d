namespace Tessary.Platform.Drawing;

/// <summary>
/// A large drawing that seldom changes, such as a landscape. Without a graphics card it is painted once, in tiles, as they come
/// into view; panning then only copies them. During a zoom they are stretched, while sharp ones are painted on a worker.
/// </summary>
public abstract class StillRenderer : WorldRenderer
{
    // How far the tiles are stretched during a zoom before they are painted anew.
    private const float MostStretch = 1.4f;

    // During a zoom an overview fills the gaps between the tiles. It has about as many pixels as the screen and shows the whole
    // drawing or, if that is larger than `LargestDrawing` screens, only `OverviewReach` screens of it.
    private const float LargestDrawing = 24, OverviewReach = 4;

    private StillTiles? tiles;
    private Task<StillTiles>? coming, overview;
    private CancellationTokenSource stop = new();
    private (float Scale, int Frame) lastDrawn;

    /// <summary>Call it whenever <see cref="DrawStill"/> would draw something else.</summary>
    protected void Repaint()
    {
        stop.Cancel();
        Discard(coming);
        Discard(overview);
        tiles?.Dispose();
        tiles = null;
        overview = null;
        coming = null;
        stop = new CancellationTokenSource();
    }

    /// <summary>
    /// Draws at least what lies in <see cref="Painter.Visible"/>. This method may run on a worker thread. So never change a list
    /// that it reads, but replace the list.
    /// </summary>
    /// <param name="painter">What to draw with.</param>
    /// <param name="tint">Multiplies all colours.</param>
    protected abstract void DrawStill(Painter painter, Color tint);

    /// <summary>
    /// Draws what lies over all of it and lets it show through, such as haze. The material changes the colours below it before
    /// they mix with its own.
    /// </summary>
    /// <inheritdoc cref="DrawStill"/>
    protected virtual void DrawVeil(Painter painter, Color tint)
    {
    }

    protected sealed override void Draw(Painter painter)
    {
        var scale = painter.UprightScale;
        if (!painter.IsSoftware || scale == 0)
        {
            DrawStill(painter, Color);
            DrawVeil(painter, Color);
            return;
        }

        var isFirst = lastDrawn.Frame != Time.Frame - 1;
        var isZooming = !isFirst && lastDrawn.Scale != scale && !painter.IsForKeeps;
        lastDrawn = (scale, Time.Frame);
        // The tiles have the material's look already.
        painter.SetLook(null, 1);
        if (coming is { IsCompleted: true } painted)
        {
            coming = null;
            if (painted.IsFaulted)
            {
                // Painting on the worker thread failed. Without tiles, the next frame paints them on this thread instead.
                tiles?.Dispose();
                tiles = null;
            }

            var ready = painted.GetAwaiter().GetResult();

            // Keeps the old tiles if they fit again, because the zoom may have gone back meanwhile.
            var unneeded = IsMadeFor(scale) ? ready : tiles;
            tiles = IsMadeFor(scale) ? tiles : ready;
            unneeded?.Dispose();
        }

        tiles ??= new StillTiles(scale);
        var waits = painter.IsForKeeps || !Stage.DecodesAhead;
        var isFit = IsMadeFor(scale) || isZooming && Math.Max(scale / tiles.Scale, tiles.Scale / scale) < MostStretch;
        if (!isFit && waits)
        {
            tiles.Dispose();
            tiles = new StillTiles(scale);
        }
        else if (!isFit && coming is null)
        {
            coming = PaintAside(scale, painter.Visible, isZooming);
        }

        if (tiles.Scale == scale || waits)
            tiles.Paint(painter.Visible, DrawTiles, VeilTiles, Material?.Map);
        else if (!tiles.Cover(painter.Visible) && overview is { IsCompletedSuccessfully: true })
            overview.Result.Draw(painter);
        tiles.Draw(painter);
        // Waits for the second frame, because nobody zooms before there is something to see.
        if (overview is null && !isFirst && Stage.DecodesAhead)
            PaintOverview(painter.Visible);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Task?[] last = [coming, overview];
        Repaint();
        // Waits for the worker threads, because the pictures that they draw may be disposed from now on.
        foreach (IAsyncResult? task in last)
            task?.AsyncWaitHandle.WaitOne();
    }

    private static void Discard(Task<StillTiles>? painting) => painting?.ContinueWith(static painted =>
    {
        if (painted.Exception is null)
            painted.Result.Dispose();
    });

    private bool IsMadeFor(float scale) => tiles is { IsSoft: false } && tiles.Scale == scale;

    private void PaintOverview(Rect seen)
    {
        var area = LocalBounds;
        var screens = LocalBounds.Size / seen.Size;
        var across = Math.Max(screens.X, screens.Y);
        if (across > LargestDrawing)
        {
            var reach = seen.Size * OverviewReach / 2;
            area = Rect.FromMinMax(Vector2.Max(area.Min, seen.Center - reach), Vector2.Min(area.Max, seen.Center + reach));
            across = OverviewReach;
        }

        overview = PaintAside(tiles!.Scale / Math.Max(across, OverviewReach), area);
    }

    private Task<StillTiles> PaintAside(float scale, Rect area, bool isForZoom = false)
    {
        var token = stop.Token;
        var map = Material?.Map;
        return Task.Run(() =>
        {
            var painted = new StillTiles(scale, isForZoom);
            painted.Paint(area, DrawTiles, VeilTiles, map, token);
            return painted;
        });
    }

    // Colours are changed once for a whole tile, and not for each picture in it.
    private void DrawTiles(Painter painter)
    {
        painter.SetLook(Material, 1);
        var look = painter.FilterFor(Color, isMapped: false);
        painter.SetLook(null, 1);
        if (look is not null)
            painter.PushLayer(filter: look);
        if (painter.Enter(Matrix3x2.Identity, LocalBounds))
            DrawStill(painter, Color.White);
    }

    private void VeilTiles(Painter painter)
    {
        painter.SetLook(Material, 1);
        if (painter.Enter(Matrix3x2.Identity, LocalBounds))
            DrawVeil(painter, Color);
    }
}
