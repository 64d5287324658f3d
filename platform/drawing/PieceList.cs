using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// What a picture is drawn of, piece by piece, so that any part of it can be painted by itself and without what is hidden there.
/// </summary>
internal sealed class PieceList : IDisposable
{
    // Texts that are not drawn for so long go.
    private const int RestingDrawings = 300;

    private readonly SKPictureRecorder recorder = new();

    // Left, top, right and bottom, the last two negated: two areas meet if all four are less than the other's opposites.
    private readonly List<Vector128<int>> areas = [];
    private readonly List<Piece> pieces = [];
    private readonly List<SKPicture> passing = [];
    private readonly Dictionary<ulong, KeptText> texts = [];
    private int drawing;

    public int Count => pieces.Count;

    public void Clear()
    {
        areas.Clear();
        pieces.Clear();
        passing.ForEach(picture => picture.Dispose());
        passing.Clear();
        if (++drawing % RestingDrawings != 0)
            return;
        foreach (var (sum, text) in texts)
        {
            if (text.LastDrawn >= drawing - RestingDrawings)
                continue;
            text.Picture.Dispose();
            texts.Remove(sum);
        }
    }

    /// <param name="area">In pixels; it draws nothing outside.</param>
    /// <param name="piece">What to draw.</param>
    public void Add(SKRect area, in Piece piece)
    {
        var pixels = SKRectI.Ceiling(area, outwards: true);
        areas.Add(Vector128.Create(pixels.Left, pixels.Top, -pixels.Right, -pixels.Bottom));
        pieces.Add(piece);
    }

    /// <summary>Adds what was recorded under that sum, if it is still there.</summary>
    public bool TryAddText(SKRect area, ulong sum)
    {
        if (!texts.TryGetValue(sum, out var known))
            return false;
        known.LastDrawn = drawing;
        Add(area, new Piece { Recording = known.Picture });
        return true;
    }

    /// <summary>Gives a canvas for what is more than a picture. One at a time.</summary>
    public SKCanvas Record() => recorder.BeginRecording(SKRect.Create(short.MaxValue, short.MaxValue));

    /// <param name="area">As for any piece.</param>
    /// <param name="sum">Of all that decides how it looks, if it is a text.</param>
    public void EndRecording(SKRect area, ulong? sum)
    {
        var picture = recorder.EndRecording();
        if (sum is { } known)
            texts[known] = new KeptText(picture) { LastDrawn = drawing };
        else
            passing.Add(picture);
        Add(area, new Piece { Recording = picture });
    }

    /// <summary>Paints those areas. Several threads may do so at a time.</summary>
    /// <param name="canvas">With the picture's own pixels as its space.</param>
    /// <param name="within">Nothing outside is painted.</param>
    /// <param name="parts">What to paint of it.</param>
    /// <param name="below">Lies under all pieces.</param>
    /// <param name="map">Knows what is hidden.</param>
    /// <param name="pixels">Those of the canvas.</param>
    public void Paint(
        SKCanvas canvas, SKRectI within, IReadOnlyList<SKRectI> parts, SKPicture below, ChangeMap map, in PixelCopier pixels)
    {
        using var brush = new Brush(canvas);
        var places = CollectionsMarshal.AsSpan(areas);
        var drawn = CollectionsMarshal.AsSpan(pieces);
        for (var number = 0; number < parts.Count; number++)
        {
            var part = SKRectI.Intersect(parts[number], within);
            if (part is not { Width: > 0, Height: > 0 })
                continue;
            var depth = canvas.Save();
            try
            {
                canvas.ClipRect(part);
                if (map.Shows(0, default, part))
                    below.Playback(canvas);
                var sought = Vector128.Create(part.Right, part.Bottom, -part.Left, -part.Top);
                for (var i = 0; i < places.Length; i++)
                {
                    if (!Vector128.LessThanAll(places[i], sought))
                        continue;
                    ref readonly var piece = ref drawn[i];
                    if (pixels.IsReady && piece.IsPlainCopy)
                    {
                        var own = Vector128.Max(places[i], Vector128.Create(part.Left, part.Top, -part.Right, -part.Bottom));
                        map.Copy(i, piece, new SKRectI(own[0], own[1], -own[2], -own[3]), pixels);
                    }
                    else if (map.Shows(i, piece, part))
                    {
                        brush.Paint(piece);
                    }
                }
            }
            finally
            {
                canvas.RestoreToCount(depth);
            }
        }
    }

    public void Dispose()
    {
        Clear();
        foreach (var text in texts.Values)
            text.Picture.Dispose();
        recorder.Dispose();
    }

    /// <summary>A picture, or else a recording.</summary>
    public readonly record struct Piece
    {
        public SKImage? Image { get; init; }

        /// <summary>The part of it to stretch; empty to copy it pixel on pixel.</summary>
        public SKRect Source { get; init; }

        public SKRect Place { get; init; }

        /// <summary>If it does not lie upright, what the place goes through.</summary>
        public Matrix3x2? Slant { get; init; }

        public (byte Alpha, SKColorFilter? Filter, bool SoftEdges) Look { get; init; }

        /// <summary>Of a picture that is copied; null if it is not known.</summary>
        public Coverage? Coverage { get; init; }

        public SKPicture? Recording { get; init; }

        /// <summary>Where a picture that is copied begins.</summary>
        public SKPointI Corner => new((int)Place.Left, (int)Place.Top);

        /// <summary>Whether there is no more to do than to lay its pixels.</summary>
        public bool IsPlainCopy =>
            Coverage is { Pixels.IsReady: true } && Look is { Alpha: 255, Filter: null } && Image!.Handle != 0;
    }

    private sealed class KeptText(SKPicture picture)
    {
        public SKPicture Picture => picture;

        public int LastDrawn { get; set; }
    }

    private sealed class Brush(SKCanvas canvas) : IDisposable
    {
        private readonly SKPaint paint = new();
        private (byte Alpha, SKColorFilter? Filter, bool SoftEdges) look = (255, null, false);

        public void Paint(in Piece piece)
        {
            if (piece.Recording is { } recording)
            {
                var depth = canvas.Save();
                recording.Playback(canvas);
                canvas.RestoreToCount(depth);
                return;
            }

            // Whatever went since it was drawn is replaced in the next picture.
            if (piece.Image!.Handle == 0 || piece.Look.Filter is { Handle: 0 })
                return;
            if (piece.Look != look)
            {
                look = piece.Look;
                paint.Color = new SKColor(0, 0, 0, look.Alpha);
                (paint.ColorFilter, paint.IsAntialias) = (look.Filter, look.SoftEdges);
            }

            if (piece.Source.IsEmpty)
            {
                canvas.DrawImage(piece.Image, piece.Place.Left, piece.Place.Top, SKSamplingOptions.Default, paint);
            }
            else if (piece.Slant is { } slant)
            {
                canvas.Save();
                canvas.Concat(slant.ToSkia());
                canvas.DrawImage(piece.Image, piece.Source, piece.Place, Painter.Smooth, paint);
                canvas.Restore();
            }
            else
            {
                canvas.DrawImage(piece.Image, piece.Source, piece.Place, Painter.Smooth, paint);
            }
        }

        public void Dispose() => paint.Dispose();
    }
}
