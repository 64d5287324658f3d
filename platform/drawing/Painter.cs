using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Draws for a renderer or UI element, in that component's local coordinates. Everything is drawn with the component's material,
/// and with the alpha of the canvas groups that contain the component.
/// </summary>
public sealed partial class Painter : IDisposable
{
    // Subtracted before positions are rounded to pixels, so that half a pixel is always rounded down.
    private const float Hair = 0.01f;

    private static readonly ConditionalWeakTable<SKColorFilter, object> FilterNumbers = [];
    private static int lastFilter;

    private readonly SKPaint shapePaint = new(), picturePaint = new(), layerPaint = new();
    private readonly ColorFilters filters = new();
    private readonly Stack<(Rect Clip, ulong Surroundings)> outer = new();
    private SKCanvas target = null!;
    private Matrix3x2 toDevice;
    private bool isSketching;
    private int baseSaveCount;
    private float desaturate, highlight, brightness, exposure = 1;
    private Color greyTone = Color.White;
    private ColorMap? map;
    private ChangeMap? changes;

    // The list in which drawings are recorded, to be painted later. Null if drawings are painted immediately.
    private PieceList? pieces;

    // The area of the drawing that is being recorded for `pieces`, and the `target` and `baseSaveCount` that `EndRecording`
    // restores.
    private (SKRect Area, SKCanvas Target, int BaseSaveCount)? recording;

    // A checksum of the clips and layers that apply to what is drawn next.
    private ulong surroundings;

    internal Painter()
    {
    }

    /// <summary>The opacity of the component that is being drawn, including its material and canvas groups.</summary>
    public float Alpha { get; private set; }

    /// <summary>How many pixels one local unit covers.</summary>
    public float PixelsPerUnit => MathF.Sqrt(MathF.Abs(toDevice.GetDeterminant()));

    /// <summary>
    /// The rectangle around everything that can be seen, in local coordinates. Nothing outside it needs to be drawn.
    /// </summary>
    public Rect Visible => Matrix3x2.Invert(toDevice, out var back) ? Clip.Transformed(back) : default;

    /// <summary>Converts world coordinates to pixels of the target. The target's y grows downwards.</summary>
    internal Matrix3x2 View { get; set; }

    /// <summary>The area in which drawings can be seen, in pixels of the target.</summary>
    internal Rect Clip { get; private set; }

    /// <summary>Whether upright pictures are moved to whole pixels.</summary>
    internal bool Snaps { get; set; }

    /// <summary>
    /// How many pixels one unit of the current UI canvas covers. Animated scales of single UI elements do not count.
    /// </summary>
    internal float RestingScale { get; set; } = 1;

    // A tiny vertical offset for upright texts. Skia moves texts to whole pixels. A text at exactly half a pixel would be moved
    // one way when Skia paints the whole picture, and another way when each processor core paints a horizontal strip. The offset
    // avoids such positions.
    private float OffHalf => toDevice is { M12: 0, M21: 0, M22: not 0 } ? Hair / toDevice.M22 : 0;

    /// <summary>
    /// Creates an unused <c>SKPaint</c> on a worker thread. The first one takes long, because Skia searches for the machine's
    /// fonts.
    /// </summary>
    public static void PrepareInBackground() => Task.Run(static () => new SKPaint().Dispose());

    /// <summary>
    /// Returns a paint with this colour and smooth edges. Valid until the next call. Set a stroke or a shader on it as needed.
    /// </summary>
    public SKPaint Paint(Color color)
    {
        shapePaint.Reset();
        shapePaint.IsAntialias = true;
        shapePaint.Color = color.WithAlpha(color.A * Alpha).ToSkia();
        if (FilterFor(Color.White) is { } filter)
            shapePaint.ColorFilter = filter;
        return shapePaint;
    }

    /// <summary>Fills a rectangle that is given in local coordinates.</summary>
    public void Fill(SKRect area, Color color)
    {
        var paint = Paint(color);
        if (toDevice is { M12: 0, M21: 0 } && !isSketching)
        {
            var box = Snapped(OnDevice(area).Standardized);
            var isAlone = BeginRecording();
            Note(Seen(box), (box, color, Alpha, NumberOf(FilterFor(Color.White))));
            target.DrawRect(box, paint);
            if (isAlone)
                EndRecording();
        }
        else
        {
            Sketch(area, color).DrawRect(area, paint);
        }
    }

    /// <summary>
    /// Returns Skia's canvas, set to local coordinates. Call <c>Restore</c> for each <c>Save</c>, and draw with a paint from
    /// <see cref="Paint"/>.
    /// </summary>
    /// <param name="area">Must contain the whole drawing.</param>
    /// <param name="look">
    /// A value that contains everything that decides how the drawing looks. While the value stays the same, the drawing may be
    /// left on the screen without being painted again.
    /// </param>
    public SKCanvas Sketch<T>(SKRect area, in T look) where T : unmanaged
    {
        BeginRecording();
        NoteSketch(area, look);
        if (isSketching)
            return target;
        isSketching = true;

        // `EndSketch` calls the matching `Restore`. When Skia paints only a part of the screen from a recording, it can skip
        // everything between a `Save` and its `Restore`.
        target.Save();
        target.SetMatrix(toDevice.ToSkia());
        return target;
    }

    /// <summary>Draws a text. While nothing about the text changes, later frames draw it faster.</summary>
    /// <param name="text">The text to draw.</param>
    /// <param name="offset">Where the text's origin lies, in local coordinates.</param>
    /// <param name="paint">A paint from <see cref="Paint"/>.</param>
    /// <param name="area">Must contain the whole text.</param>
    /// <param name="look">A value that contains everything that decides how the text looks, such as its colour.</param>
    public void DrawText<T>(SKTextBlob text, Vector2 offset, SKPaint paint, SKRect area, in T look) where T : unmanaged
    {
        if (pieces is null || outer.Count > 0 || beforeGroup is not null)
        {
            Sketch(area, look).DrawText(text, offset.X, offset.Y - OffHalf, paint);
            return;
        }

        EndSketch();
        var seen = Around(area);
        var sum = NoteSketch(area, look);
        if (sum == 0 || pieces.TryAddText(seen, sum))
            return;
        var canvas = pieces.Record();
        canvas.SetMatrix(toDevice.ToSkia());
        canvas.DrawText(text, offset.X, offset.Y - OffHalf, paint);
        pieces.EndText(seen, sum);
    }

    public void Dispose()
    {
        shapePaint.Dispose();
        picturePaint.Dispose();
        layerPaint.Dispose();
        rounded.Dispose();
        ForgetOutlines();
        groupOnly.Dispose();
        recorders.ForEach(recorder => recorder.Dispose());
        filters.Dispose();
        scaled.Forget();
        turning.Forget();
        recoloured.Forget();
    }

    /// <param name="canvas">The canvas to draw on.</param>
    /// <param name="size">The size of the canvas in pixels.</param>
    /// <param name="isPart">Whether the rest of the same frame follows on another canvas.</param>
    /// <param name="changes">Records everything that is drawn, to find out what has changed.</param>
    /// <param name="seen">The area that is needed, in pixels. By default, the whole canvas.</param>
    internal void Begin(SKCanvas canvas, Vector2 size, bool isPart = false, ChangeMap? changes = null, Rect? seen = null)
    {
        target = canvas;
        isSketching = false;
        Clip = seen ?? new Rect(Vector2.Zero, size);
        this.changes = changes;
        pieces = changes?.BeginPieces();
        recording = null;
        surroundings = 0;
        IsSoftware = canvas.Context is null;
        room = Math.Max(LeastRoom, ScreensOfRoom * (int)(size.X * size.Y));
        newCopies = 0;
        if (!isPart && ++frame % IdleFrames == 0)
        {
            // The world needs these copies again as soon as the window that covers it closes.
            scaled.Forget(before: Math.Max(scaled.LastFrame, frame - MostCoveredFrames) - IdleFrames);
            turning.Forget(before: frame - IdleFrames);
            recoloured.Forget(before: frame - IdleFrames);
        }

        outer.Clear();
        DropCaptures();
        baseSaveCount = canvas.Save();
        canvas.ResetMatrix();
    }

    internal void End()
    {
        outer.Clear();
        EndSketch();
        target.RestoreToCount(baseSaveCount);
    }

    /// <summary>
    /// Makes the painter draw in local coordinates, which <paramref name="toWorld"/> converts to world coordinates. Returns false
    /// if the bounds, enlarged by the margin, are out of sight.
    /// </summary>
    internal bool Enter(in Matrix3x2 toWorld, Rect bounds, float margin = 0)
    {
        toDevice = toWorld * View;
        EndSketch();
        var reach = new Rect(bounds.Min - new Vector2(margin), bounds.Size + new Vector2(2 * margin));
        return reach.Transformed(toDevice).Overlaps(Clip);
    }

    /// <param name="material">The material of the component that is drawn next.</param>
    /// <param name="alpha">The combined alpha of all canvas groups that contain the component.</param>
    /// <param name="shade">Above 0, makes the colours lighter. Below 0, makes them darker.</param>
    internal void SetLook(Material? material, float alpha, float shade = 0)
    {
        Alpha = alpha * (material?.Opacity ?? 1);
        desaturate = material?.Desaturate ?? 0;
        greyTone = material?.GreyTone ?? Color.White;
        highlight = (material?.Highlight ?? 0) + Math.Max(shade, 0);
        brightness = 1 + Math.Min(shade, 0);
        exposure = material?.Exposure ?? 1;
        map = material?.Map;
    }

    /// <summary>
    /// Disables a component that threw an exception while drawing, and restores the canvas. If changes were being recorded, the
    /// recording may be at fault instead. The component then stays enabled, and the frame is drawn again without recording.
    /// </summary>
    internal void Recover(Component culprit, Exception exception)
    {
        if (changes is not null)
        {
            changes.Failure ??= (culprit, exception);
        }
        else
        {
            Log.Exception(exception, $"Drawing {culprit}");
            culprit.Enabled = false;
        }

        target.RestoreToCount(baseSaveCount + 1 + outer.Count);
        isSketching = false;
        EndSketch();
    }

    internal SKColorFilter? FilterFor(Color tint, bool isMapped = true) =>
        filters.For(
            tint * new Color(brightness, brightness, brightness), desaturate, highlight, greyTone, exposure,
            isMapped ? map?.Filter : null);

    // The visible pixels that an area in local coordinates touches.
    private SKRect Around(SKRect area)
    {
        var box = new Rect(area.Left, area.Top, area.Width, area.Height).Transformed(toDevice);
        return Seen(new SKRect(box.XMin - 1, box.YMin - 1, box.XMax + 1, box.YMax + 1));
    }

    private SKRect Seen(SKRect pixels) => SKRect.Intersect(Clip.ToSkia(), pixels);

    private static int NumberOf(SKColorFilter? filter) =>
        filter is null ? 0 : (int)FilterNumbers.GetValue(filter, static _ => Interlocked.Increment(ref lastFilter));

    private void EndSketch()
    {
        if (isSketching)
            target.Restore();
        isSketching = false;
        if (recording is not null && outer.Count == 0)
            EndRecording();
    }

    private ulong NoteSketch<T>(SKRect area, in T look) where T : unmanaged => changes is null && recording is null ? 0
        : Note(Around(area), (toDevice, area, Alpha, NumberOf(FilterFor(Color.White)), ChangeMap.Sum(look, surroundings)));

    private ulong Note<T>(SKRect seen, in T what) where T : unmanaged
    {
        if (recording is var (area, canvas, save))
            recording = (area.IsEmpty ? seen : SKRect.Union(area, seen), canvas, save);
        return changes?.Note(seen, what, surroundings) ?? 0;
    }

    // Begins to record a drawing for `pieces`. False if drawings are painted immediately, or if one is already being recorded.
    private bool BeginRecording()
    {
        if (pieces is null || recording is not null)
            return false;
        recording = (SKRect.Empty, target, baseSaveCount);
        target = pieces.Record();
        baseSaveCount = target.Save();
        return true;
    }

    private void EndRecording()
    {
        target.RestoreToCount(baseSaveCount);
        (var area, target, baseSaveCount) = recording!.Value;
        recording = null;
        pieces!.EndRecording(area);
    }

    private void Lay(SKRect seen, in PieceList.Piece piece) =>
        pieces!.Add(seen, piece with { Look = (pictureLook.Alpha, pictureLook.Filter, pictureLook.SoftEdges) });

    private SKRect OnDevice(SKRect area) => new(
        area.Left * toDevice.M11 + toDevice.M31, area.Top * toDevice.M22 + toDevice.M32,
        area.Right * toDevice.M11 + toDevice.M31, area.Bottom * toDevice.M22 + toDevice.M32);

    private SKRect Snapped(SKRect area) =>
        Snaps ? new(Whole(area.Left), Whole(area.Top), Whole(area.Right), Whole(area.Bottom)) : area;

    // Rounds to the nearest pixel. Everything very close to half a pixel is rounded down, so that two edges that meet there stay
    // together in spite of rounding errors.
    private static float Whole(float pixel) => MathF.Floor(pixel + 0.5f - Hair);
}
