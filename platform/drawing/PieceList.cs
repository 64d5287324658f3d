using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Records a frame as pieces: pictures, texts and other drawings. Any part of the frame can then be painted without the pieces
/// that are hidden there.
/// </summary>
/// <param name="columns">The number of tile columns in the frame.</param>
/// <param name="rows">The number of tile rows in the frame.</param>
internal sealed class PieceList(int columns, int rows) : IDisposable
{
    /// <summary>The width and height of a tile in pixels. For each tile, the list knows which pieces are hidden there.</summary>
    public const int TileSide = 1 << TileBits;

    // A recorded text stays in memory for at least `IdleFrames` frames after it was last drawn.
    private const int IdleFrames = 300, TileBits = 4;

    private readonly SKPictureRecorder recorder = new();

    // The area of each piece as (left, top, -right, -bottom). With these signs, one comparison of vectors tells whether two areas
    // overlap.
    private readonly List<Vector128<int>> areas = [];
    private readonly List<Piece> pieces = [];
    private readonly List<SKPicture> passing = [];
    private readonly KeptCopies<ulong, SKPicture> texts = new();

    // For each tile, the number of the first piece that can be seen there. Opaque pieces hide all earlier ones.
    private readonly int[] firstSeen = new int[columns * rows];
    private int frame;

    // The index of the piece that begins the last group. The pieces of a group fade as a single picture.
    private int group;

    public int Count => pieces.Count;

    public void Clear()
    {
        areas.Clear();
        pieces.Clear();
        passing.ForEach(picture => picture.Dispose());
        passing.Clear();
        Array.Clear(firstSeen);
        if (++frame % IdleFrames == 0)
            texts.Forget(before: frame - IdleFrames);
    }

    /// <summary>Marks tiles in which the next piece is opaque, so that earlier pieces are not painted there.</summary>
    public void Hide(int row, int left, int right) => firstSeen.AsSpan(row * columns + left, right - left).Fill(Count);

    /// <param name="area">In pixels. The piece draws nothing outside this area.</param>
    /// <param name="piece">What to draw.</param>
    public void Add(SKRect area, in Piece piece)
    {
        var pixels = SKRectI.Ceiling(area, outwards: true);
        areas.Add(Vector128.Create(pixels.Left, pixels.Top, -pixels.Right, -pixels.Bottom));
        pieces.Add(piece);
    }

    /// <summary>Begins a group: the pieces that are added until <see cref="EndGroup"/> fade as a single picture.</summary>
    /// <param name="area">In pixels. The pieces of the group draw nothing outside this area.</param>
    /// <param name="alpha">The opacity of the whole group.</param>
    public void BeginGroup(SKRect area, byte alpha)
    {
        group = Count;
        Add(area, new Piece { Look = (alpha, null, false) });
    }

    public void EndGroup() => pieces[group] = pieces[group] with { GroupSize = Count - group - 1 };

    /// <summary>Paints the last group, even where later pieces hide that group.</summary>
    public void PaintGroup(SKCanvas canvas)
    {
        using var brush = new Brush(canvas);
        PaintGroup(group, Rectangle(areas[group]), brush, default);
    }

    /// <summary>Adds a text from an earlier recording with this checksum. False if there is no such recording.</summary>
    public bool TryAddText(SKRect area, ulong sum)
    {
        if (texts.Find(sum, frame) is not { } known)
            return false;
        Add(area, new Piece { Recording = known.Picture });
        return true;
    }

    /// <summary>
    /// Begins to record a text or another drawing, and returns the canvas for it. Only one piece can be recorded at a time.
    /// </summary>
    public SKCanvas Record() => recorder.BeginRecording(SKRect.Create(short.MaxValue, short.MaxValue));

    /// <summary>Adds the text that was recorded. Later frames can add the same text with <see cref="TryAddText"/>.</summary>
    /// <param name="area">In pixels. The piece draws nothing outside this area.</param>
    /// <param name="sum">A checksum of everything that decides how the text looks.</param>
    public void EndText(SKRect area, ulong sum) => texts.Keep(sum, AddRecording(area), frame);

    /// <summary>Adds the drawing that was recorded, for this frame only.</summary>
    /// <param name="area">In pixels. The piece draws nothing outside this area.</param>
    public void EndRecording(SKRect area) => passing.Add(AddRecording(area));

    /// <summary>Paints some parts of the frame. Several threads may call this method at the same time.</summary>
    /// <param name="canvas">The canvas to paint on. Its coordinates are the pixels of the frame.</param>
    /// <param name="within">Nothing outside this area is painted.</param>
    /// <param name="parts">The areas to paint.</param>
    /// <param name="below">The drawing that lies under all pieces.</param>
    /// <param name="pixels">Copies pictures directly into the memory of the canvas.</param>
    public void Paint(
        SKCanvas canvas, SKRectI within, IReadOnlyList<SKRectI> parts, SKPicture below, in PixelCopier pixels)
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
                if (Shows(0, default, part))
                    below.Playback(canvas);
                var sought = Vector128.Create(part.Right, part.Bottom, -part.Left, -part.Top);
                for (var i = 0; i < places.Length; i++)
                {
                    if (!Vector128.LessThanAll(places[i], sought))
                        continue;
                    ref readonly var piece = ref drawn[i];
                    if (piece.GroupSize is { } size)
                    {
                        var seen = SKRectI.Intersect(Rectangle(places[i]), part);
                        if (Shows(i, piece, seen))
                            PaintGroup(i, seen, brush, pixels);
                        i += size;
                    }
                    else if (pixels.IsReady && piece.IsPlainCopy)
                    {
                        var own = Vector128.Max(places[i], Vector128.Create(part.Left, part.Top, -part.Right, -part.Bottom));
                        Copy(i, piece, new SKRectI(own[0], own[1], -own[2], -own[3]), pixels);
                    }
                    else if (Shows(i, piece, part))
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
        texts.Forget();
        recorder.Dispose();
    }

    /// <summary>
    /// Finds which tiles in this row are partly or completely covered by a picture. The picture begins at
    /// <paramref name="corner"/>.
    /// </summary>
    public static Coverage.Extent TilesOf(Coverage coverage, SKPointI corner, int row) =>
        coverage.Between(row * TileSide - corner.Y, (row + 1) * TileSide - corner.Y).InTiles(corner.X, TileBits);

    private SKPicture AddRecording(SKRect area)
    {
        var picture = recorder.EndRecording();
        Add(area, new Piece { Recording = picture });
        return picture;
    }

    private static SKRectI Rectangle(Vector128<int> area) => new(area[0], area[1], -area[2], -area[3]);

    // Paints the pieces of a group in the area `part`. The pieces fade as a single picture if they are drawn on a layer, but
    // layers are slow. So if the first piece is a picture at full opacity, the layer covers only the area of the other pieces.
    // The rest of the first piece is painted without a layer. A rotated picture is not divided like that: with OpenGL, Skia may
    // draw the wrong part of a rotated picture if the layer does not hold the whole picture. This can still happen where the edge
    // of the window cuts the picture off.
    private void PaintGroup(int number, SKRectI part, Brush brush, in PixelCopier pixels)
    {
        var last = number + pieces[number].GroupSize!.Value;
        if (last == number)
            return;
        var alpha = pieces[number].Look.Alpha;
        var first = pieces[number + 1];
        var others = Vector128.Create(int.MaxValue);
        for (var i = number + 2; i <= last; i++)
            others = Vector128.Min(others, areas[i]);
        var isFirstDivided = first is { Recording: null, Slant: null, Look.Alpha: 255 };
        var layer = isFirstDivided ? SKRectI.Intersect(Rectangle(others), part) : part;
        first = first with { Look = first.Look with { Alpha = alpha } };
        foreach (var beside in part.Around(layer))
        {
            var own = SKRectI.Intersect(Rectangle(areas[number + 1]), beside);
            if (own is not { Width: > 0, Height: > 0 })
                continue;
            if (pixels.IsReady && first.IsPlainCopy)
                Copy(number + 1, first, own, pixels);
            else
                brush.Paint(first, own);
        }

        if (layer is { Width: > 0, Height: > 0 })
            brush.PaintLayer(CollectionsMarshal.AsSpan(pieces)[(number + 1)..(last + 1)], layer, alpha);
    }

    // Whether any part of the piece is visible in this area.
    private bool Shows(int number, in Piece piece, SKRectI area)
    {
        for (var row = area.Top >> TileBits; row <= area.Bottom - 1 >> TileBits; row++)
        {
            var (column, end) = (area.Left >> TileBits, (area.Right - 1 >> TileBits) + 1);
            if (piece.Coverage is { } coverage && TilesOf(coverage, piece.Corner, row) is var extent)
                (column, end) = (Math.Max(column, extent.Left), Math.Min(end, extent.Right));
            for (; column < end; column++)
            {
                if (firstSeen[row * columns + column] <= number)
                    return true;
            }
        }

        return false;
    }

    // Copies the visible parts of a picture without scaling.
    private void Copy(int number, in Piece piece, SKRectI area, in PixelCopier onto)
    {
        var coverage = piece.Coverage!;
        var corner = piece.Corner;
        for (var row = area.Top >> TileBits; row <= area.Bottom - 1 >> TileBits; row++)
        {
            var extent = TilesOf(coverage, corner, row);
            var column = Math.Max(area.Left >> TileBits, extent.Left);
            var end = Math.Min((area.Right - 1 >> TileBits) + 1, extent.Right);
            while (column < end)
            {
                var first = column++;
                if (firstSeen[row * columns + first] > number)
                    continue;
                var isSolid = IsSolid(first);
                while (column < end && firstSeen[row * columns + column] <= number && IsSolid(column) == isSolid)
                    column++;
                var tiles = SKRectI.Intersect(
                    area, new SKRectI(first * TileSide, row * TileSide, column * TileSide, (row + 1) * TileSide));
                onto.Lay(tiles, coverage.Pixels, tiles.Location - corner, isSolid, piece.Look.Alpha);
            }

            bool IsSolid(int column) => column >= extent.SolidLeft && column < extent.SolidRight;
        }
    }

    /// <summary>A picture, a recorded drawing, or a marker that draws nothing itself and begins a group of pieces.</summary>
    public readonly record struct Piece
    {
        public SKImage? Image { get; init; }

        /// <summary>
        /// The part of the image that is stretched over <see cref="Place"/>. Empty if the image is copied without scaling.
        /// </summary>
        public SKRect Source { get; init; }

        public SKRect Place { get; init; }

        /// <summary>
        /// The transformation of <see cref="Place"/> if the picture is rotated, skewed or mirrored; otherwise null.
        /// </summary>
        public Matrix3x2? Slant { get; init; }

        public (byte Alpha, SKColorFilter? Filter, bool SoftEdges) Look { get; init; }

        /// <summary>
        /// The empty and the opaque parts of a picture that is copied without scaling. Null for all other pieces, or if the parts
        /// are unknown.
        /// </summary>
        public Coverage? Coverage { get; init; }

        public SKPicture? Recording { get; init; }

        /// <summary>The number of pieces in the group that this piece begins. Null if this piece begins no group.</summary>
        public int? GroupSize { get; init; }

        /// <summary>The upper left corner of a picture that is copied without scaling.</summary>
        public SKPointI Corner => new((int)Place.Left, (int)Place.Top);

        /// <summary>Whether a <see cref="PixelCopier"/> can paint this piece. Otherwise Skia does, which takes longer.</summary>
        public bool IsPlainCopy =>
            Coverage is { Pixels.IsReady: true } && Look is { Alpha: > 0, Filter: null } && Image!.Handle != 0;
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

            // Skips a picture whose image or filter has been disposed since the frame was recorded.
            if (piece.Image!.Handle == 0 || piece.Look.Filter is { Handle: 0 })
                return;
            SetLook(piece.Look);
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

        /// <summary>Paints the part of the piece that lies in this area.</summary>
        public void Paint(in Piece piece, SKRectI area)
        {
            canvas.Save();
            canvas.ClipRect(area);
            Paint(piece);
            canvas.Restore();
        }

        /// <summary>
        /// Paints the pieces on a layer of their own, and draws the layer with the given alpha. Paints nothing outside the area.
        /// </summary>
        public void PaintLayer(ReadOnlySpan<Piece> group, SKRectI area, byte alpha)
        {
            var depth = canvas.Save();
            canvas.ClipRect(area);
            SetLook((alpha, null, false));
            canvas.SaveLayer(paint);
            foreach (ref readonly var piece in group)
                Paint(piece);
            canvas.RestoreToCount(depth);
        }

        public void Dispose() => paint.Dispose();

        private void SetLook(in (byte Alpha, SKColorFilter? Filter, bool SoftEdges) next)
        {
            if (next == look)
                return;
            look = next;
            paint.Color = new SKColor(0, 0, 0, look.Alpha);
            paint.ColorFilter = look.Filter;
            paint.IsAntialias = look.SoftEdges;
        }
    }
}
