using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Clips, layers and fading edges. Each applies to everything that is drawn between its beginning and its end.
public sealed partial class Painter
{
    // How many straight lines make up a rounded corner.
    private const int CornerSides = 16;

    // The largest number of outlines to keep. A screen shows fewer at a time.
    private const int MostOutlines = 64;

    // `BeginCapture` stores the `target` and `baseSaveCount` of the painter here, and `EndCapture` restores them.
    private readonly Stack<(SKCanvas Target, int BaseSaveCount)> captures = new();

    // One recorder for each level of nested recordings. The recorders are kept, because a new one allocates more than a kilobyte.
    private readonly List<SKPictureRecorder> recorders = [];

    // A finished recording, which `EndFading` will draw with fading edges.
    private SKPicture? faded;

    // The pictures of a `FadeAsOne` group that is painted as soon as the group ends. Other groups are added to `pieces`.
    private readonly PieceList groupOnly = new(columns: 0, rows: 0);

    // The painter's state before `FadeAsOne`. `EndGroup` restores this state and sets the field to null.
    private (float Alpha, Rect Clip, PieceList? Pieces, (SKRect, SKCanvas, int)? Recording)? beforeGroup;

    private readonly SKRoundRect rounded = new();
    private readonly Dictionary<(SKRect Area, float Radius), SKPath> outlines = [];

    /// <summary>
    /// Until the result is disposed, overlapping pictures fade as a single one. Otherwise, <see cref="Alpha"/> would make each of
    /// them translucent, and the lower ones would show through the upper ones.
    /// </summary>
    /// <remarks>Groups cannot be nested.</remarks>
    /// <param name="area">In local coordinates. Nothing is drawn outside it.</param>
    public FadingGroup FadeAsOne(SKRect area)
    {
        EndSketch();
        beforeGroup = (Alpha, Clip, pieces, recording);
        var seen = Around(area);

        // Lets the change map notice a new area or alpha of the group. The checksums of the group's pictures do not contain these
        // two values.
        Note(seen, (seen, Alpha));
        if (pieces is null || recording is not null)
            pieces = groupOnly;
        recording = null;
        pieces.BeginGroup(seen, Color.ToByte(Alpha));
        Clip = new Rect(seen.Left, seen.Top, seen.Width, seen.Height);
        Alpha = 1;
        return new FadingGroup(this);
    }

    /// <summary>Until <see cref="Pop"/>, draws only inside this rectangle, which is given in local coordinates.</summary>
    internal void PushClip(SKRect area, float cornerRadius = 0)
    {
        EndSketch();
        BeginRecording();
        outer.Push((Clip, surroundings));
        if (changes is not null)
            surroundings = ChangeMap.Sum((toDevice, area, cornerRadius), surroundings);
        target.Save();
        target.SetMatrix(toDevice.ToSkia());
        var box = new Rect(area.Left, area.Top, area.Width, area.Height).Transformed(toDevice);
        Clip = Rect.FromMinMax(Vector2.Max(Clip.Min, box.Min), Vector2.Min(Clip.Max, box.Max));
        if (cornerRadius > 0)
        {
            ClipRounded(area, cornerRadius);
        }
        else if (toDevice is { M12: 0, M21: 0 })
        {
            // Rounds the edges to whole pixels. Skia would round half a pixel one way when it paints the whole picture, and
            // another way when each processor core paints a horizontal strip.
            target.ResetMatrix();
            target.ClipRect(new SKRect(Whole(box.XMin), Whole(box.YMin), Whole(box.XMax), Whole(box.YMax)));
        }
        else
        {
            target.ClipRect(area);
        }

        target.ResetMatrix();
    }

    /// <summary>
    /// Until <see cref="Pop"/>, draws on a separate layer. The layer is then drawn with this blend mode, filter and alpha.
    /// </summary>
    internal void PushLayer(SKBlendMode blend = SKBlendMode.SrcOver, SKColorFilter? filter = null, byte alpha = 255)
    {
        EndSketch();
        BeginRecording();
        outer.Push((Clip, surroundings));
        surroundings += (ulong)NumberOf(filter) + 1;
        Note(Clip.ToSkia(), ((int)blend, alpha));
        layerPaint.Color = new SKColor(0, 0, 0, alpha);
        layerPaint.BlendMode = blend;
        layerPaint.ColorFilter = filter;
        target.SaveLayer(layerPaint);
    }

    internal void Pop()
    {
        EndSketch();

        // Notes the end of a layer like any other drawing, because Skia draws the layer onto the picture only now.
        Note(Clip.ToSkia(), outer.Count);
        (Clip, surroundings) = outer.Pop();
        target.Restore();
        EndSketch();
    }

    /// <summary>Call this before drawing something whose edges should fade out.</summary>
    internal void BeginFading()
    {
        if (pieces is null)
            PushLayer();
        else
            BeginCapture();
    }

    /// <summary>
    /// Ends the drawing whose edges will fade. Next, the caller draws the shade: gradients that make these edges transparent.
    /// After the shade, the caller calls <see cref="EndFading"/>.
    /// </summary>
    internal void BeginShade()
    {
        if (pieces is null)
            return;
        faded = EndCapture();
        BeginCapture();
    }

    /// <param name="clear">The area in which nothing fades, in local coordinates.</param>
    internal void EndFading(SKRect clear)
    {
        if (pieces is null)
        {
            Pop();
            return;
        }

        using var drawing = faded!;
        using var shade = EndCapture();
        DrawShaded(drawing, shade, clear);
    }

    private void EndGroup()
    {
        EndSketch();
        if (recording is not null)
            EndRecording();

        // Adds the end of the group to the checksums in the change map. Otherwise, moving a picture out of the group would not
        // count as a change.
        Note(Clip.ToSkia(), outer.Count);
        pieces!.EndGroup();
        var before = beforeGroup!.Value;
        beforeGroup = null;
        Alpha = before.Alpha;
        Clip = before.Clip;
        pieces = before.Pieces;
        recording = before.Recording;
        if (pieces is not null && recording is null)
            return;
        groupOnly.PaintGroup(target);
        groupOnly.Clear();
    }

    // Until `EndCapture`, drawings are only recorded and not painted.
    private void BeginCapture()
    {
        EndSketch();
        if (captures.Count == recorders.Count)
            recorders.Add(new SKPictureRecorder());
        var recorder = recorders[captures.Count];
        captures.Push((target, baseSaveCount));
        target = recorder.BeginRecording(SKRectI.Ceiling(Clip.ToSkia(), outwards: true), useRTree: true);
        baseSaveCount = target.Save() - outer.Count;
    }

    private SKPicture EndCapture()
    {
        EndSketch();
        (target, baseSaveCount) = captures.Pop();
        return recorders[captures.Count].EndRecording();
    }

    // Ends the recordings that an exception left open. Otherwise their contents would appear in the next recordings.
    private void DropCaptures()
    {
        for (; captures.Count > 0; captures.Pop())
            recorders[captures.Count - 1].EndRecording().Dispose();
    }

    // Draws a picture, and then the shade, which erases the edges of the picture. Uses a layer only for the edges, because layers
    // are slow.
    private void DrawShaded(SKPicture drawing, SKPicture shade, SKRect clear)
    {
        var all = SKRectI.Ceiling(Clip.ToSkia(), outwards: true);
        var inner = SKRectI.Empty;
        if (toDevice is { M12: 0, M21: 0 } && clear is { Width: > 0, Height: > 0 })
            inner = SKRectI.Intersect(all, SKRectI.Floor(OnDevice(clear).Standardized, inwards: true));
        DrawPart(inner, drawing);
        foreach (var part in all.Around(inner))
            DrawPart(part, drawing, shade);
    }

    private void DrawPart(SKRectI part, SKPicture drawing, SKPicture? shade = null)
    {
        if (part.Width <= 0 || part.Height <= 0)
            return;
        var depth = target.Save();
        target.ClipRect(part);
        if (shade is not null)
        {
            // Draws on a layer, so that the shade erases only the drawing and not the background. Without a paint, Skia would
            // leave out the layer of an empty drawing, and the shade would erase the background.
            layerPaint.Reset();
            target.SaveLayer(layerPaint);
        }

        target.DrawPicture(drawing);
        if (shade is not null)
            target.DrawPicture(shade);
        target.RestoreToCount(depth);
    }

    private void ClipRounded(SKRect area, float radius)
    {
        if (!IsSoftware)
        {
            rounded.SetRect(area, radius, radius);
            target.ClipRoundRect(rounded, antialias: true);
            return;
        }

        if (!outlines.TryGetValue((area, radius), out var outline))
        {
            if (outlines.Count == MostOutlines)
                ForgetOutlines();
            outlines[(area, radius)] = outline = OutlineOf(area, radius);
        }

        target.ClipPath(outline, antialias: true);
    }

    // Builds the round corners from short straight lines. Skia would draw real curves a little differently when it paints only a
    // part of them.
    private static SKPath OutlineOf(SKRect area, float radius)
    {
        radius = Math.Min(radius, Math.Min(area.Width, area.Height) / 2);
        var inner = SKRect.Inflate(area, -radius, -radius);
        var corners = new SKPoint[4 * (CornerSides + 1)];
        for (var i = 0; i < corners.Length; i++)
        {
            var (corner, side) = Math.DivRem(i, CornerSides + 1);
            var (down, across) = MathF.SinCos((corner + (float)side / CornerSides) * MathF.PI / 2);
            var middle = new SKPoint(corner is 0 or 3 ? inner.Right : inner.Left, corner < 2 ? inner.Bottom : inner.Top);
            corners[i] = new SKPoint(middle.X + radius * across, middle.Y + radius * down);
        }

        using var outline = new SKPathBuilder();
        outline.AddPoly(corners, close: true);
        return outline.Detach();
    }

    private void ForgetOutlines()
    {
        foreach (var outline in outlines.Values)
            outline.Dispose();
        outlines.Clear();
    }

    /// <summary>The group that <see cref="FadeAsOne"/> begins. <see cref="Dispose"/> ends the group.</summary>
    public readonly struct FadingGroup(Painter painter) : IDisposable
    {
        public void Dispose() => painter.EndGroup();
    }
}
