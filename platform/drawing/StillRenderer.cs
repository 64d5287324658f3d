namespace Tessary.Platform.Drawing;

/// <summary>
/// A large drawing that seldom changes, such as a landscape. Without a graphics card, the drawing is painted as tiles, each when
/// it first comes into view. When the camera moves, the painted tiles are only copied. When it zooms, they are stretched until a
/// worker thread has painted sharp ones.
/// </summary>
public abstract class StillRenderer : WorldRenderer
{
    // During a zoom, new tiles are painted once the old ones are stretched or shrunk by this factor.
    private const float MostStretch = 1.4f;

    // The overview is a copy of the whole drawing with about as many pixels as the screen. During a zoom, it fills the gaps
    // between the tiles. After a change, the old overview still does so until a worker thread has painted a new one. If the
    // drawing is more than `LargestDrawing` times as wide or high as the screen, the overview shows only an area `OverviewReach`
    // times as wide and high as the screen.
    private const float LargestDrawing = 24, OverviewReach = 4;

    private StillTiles? tiles, overview;
    private Task<StillTiles>? coming, comingOverview;
    private CancellationTokenSource stop = new();
    private (float Scale, int Frame) lastDrawn;

    /// <summary>
    /// Paints everything again. Call this whenever <see cref="DrawStill"/> would draw something else. If the old tiles are on the
    /// screen, they stay there until a worker thread has painted new ones.
    /// </summary>
    protected void Repaint()
    {
        stop.Cancel();
        Discard(coming);
        Discard(comingOverview);
        tiles?.IsOutdated = true;
        overview?.IsOutdated = true;
        coming = null;
        comingOverview = null;
        stop = new CancellationTokenSource();
    }

    /// <summary>
    /// Draws at least what lies in <see cref="Painter.Visible"/>. This method may run on a worker thread. So never change a list
    /// that it reads, but replace the list.
    /// </summary>
    /// <param name="painter">The painter to draw with.</param>
    /// <param name="tint">A colour by which to multiply all colours.</param>
    protected abstract void DrawStill(Painter painter, Color tint);

    /// <summary>
    /// Draws something transparent over the whole drawing, such as haze. The material changes the colours of the drawing before
    /// the haze is mixed with them.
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
        var wasHidden = lastDrawn.Frame < Time.Frame - 1;
        var isZooming = !isFirst && lastDrawn.Scale != scale && !painter.IsResultKept;
        lastDrawn = (scale, Time.Frame);
        // The tiles were painted with the material, so it must not be applied again.
        painter.SetLook(null, 1);
        if (coming is { IsCompleted: true } painted)
        {
            coming = null;
            if (painted.IsFaulted)
            {
                // Painting on the worker thread failed. Without tiles, the next call of this method paints them on
                // this thread instead.
                tiles?.Dispose();
                tiles = null;
            }

            var ready = painted.GetAwaiter().GetResult();

            // Keeps the old tiles if the camera has meanwhile returned to the scale for which they were painted.
            var unneeded = IsMadeFor(scale) ? ready : tiles;
            tiles = IsMadeFor(scale) ? tiles : ready;
            unneeded?.Dispose();
        }

        if (comingOverview is { IsCompletedSuccessfully: true })
        {
            overview?.Dispose();
            overview = comingOverview.Result;
            comingOverview = null;
        }

        tiles ??= new StillTiles(scale);
        // Outdated tiles are shown only while they fill the view, because new ones beside them would look different. A drawing
        // that was hidden must be right as soon as it comes back.
        var waits = painter.IsResultKept || !Stage.DecodesAhead
            || tiles.IsOutdated && (wasHidden || !tiles.Cover(painter.Visible));
        var isFit = IsMadeFor(scale)
            || isZooming && !tiles.IsOutdated && Math.Max(scale / tiles.Scale, tiles.Scale / scale) < MostStretch;
        if (!isFit && waits)
        {
            tiles.Dispose();
            tiles = new StillTiles(scale);
        }
        else if (!isFit && coming is null)
        {
            coming = PaintInBackground(scale, painter.Visible, isZooming);
        }

        if (tiles.Scale == scale || waits)
            tiles.Paint(painter.Visible, DrawTiles, VeilTiles, Material?.Map);
        else if (!tiles.Cover(painter.Visible))
            overview?.Draw(painter);
        tiles.Draw(painter);
        // The overview is needed only for zooming, so it can wait until the second frame.
        if (overview is null or { IsOutdated: true } && comingOverview is null && !isFirst && Stage.DecodesAhead)
            PaintOverview(painter.Visible);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Task?[] last = [coming, comingOverview];
        Repaint();
        tiles?.Dispose();
        overview?.Dispose();
        tiles = null;
        overview = null;
        // Waits for the worker threads, because the pictures that they draw may be disposed from now on.
        foreach (IAsyncResult? task in last)
            task?.AsyncWaitHandle.WaitOne();
    }

    private static void Discard(Task<StillTiles>? painting) => painting?.ContinueWith(static painted =>
    {
        if (painted.Exception is null)
            painted.Result.Dispose();
    });

    private bool IsMadeFor(float scale) => tiles is { IsSoft: false, IsOutdated: false } && tiles.Scale == scale;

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

        comingOverview = PaintInBackground(tiles!.Scale / Math.Max(across, OverviewReach), area);
    }

    private Task<StillTiles> PaintInBackground(float scale, Rect area, bool isForZoom = false)
    {
        var token = stop.Token;
        var map = Material?.Map;
        return Task.Run(() =>
        {
            var painted = new StillTiles(scale, isForZoom);
            painted.PaintInBackground(area, DrawTiles, VeilTiles, map, token);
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
