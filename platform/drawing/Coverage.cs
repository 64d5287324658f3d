using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Tells where an image is empty and where it is opaque, for each group of eight rows of pixels. Valid until the image is
/// disposed.
/// </summary>
internal sealed class Coverage
{
    private const int LineBits = 3, Lines = 1 << LineBits;
    private const uint Opaque = 0xFF000000;

    private readonly Extent[] rows;
    private readonly int height;

    public Coverage(SKImage image)
    {
        Image = image;
        height = image.Height;
        rows = new Extent[height + Lines - 1 >> LineBits];
        using var pixels = image.PeekPixels();
        if (pixels is null)
        {
            Array.Fill(rows, new Extent(0, image.Width, 0, 0));
            return;
        }

        Pixels = new PixelCopier(pixels.Info, pixels.GetPixels(), pixels.RowBytes);
        var colors = pixels.GetPixelSpan<uint>();
        var stride = pixels.RowBytes / sizeof(uint);
        for (var row = 0; row < rows.Length; row++)
        {
            var first = row << LineBits;
            rows[row] = Look(colors[(first * stride)..], image.Width, stride, Math.Min(Lines, height - first));
        }
    }

    public SKImage Image { get; }

    public PixelCopier Pixels { get; }

    /// <summary>
    /// Finds where these rows of pixels are empty, and where they are opaque. Rows outside the image count as empty.
    /// </summary>
    public Extent Between(int top, int bottom)
    {
        var extent = top < 0 || bottom > height ? Extent.Nothing : Extent.Unknown;
        for (var row = Math.Max(top, 0) >> LineBits; row <= Math.Min(bottom, height) - 1 >> LineBits; row++)
            extent = extent.With(rows[row]);
        return extent;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Extent Look(ReadOnlySpan<uint> colors, int width, int stride, int lines)
    {
        var left = width;
        var right = 0;
        var solid = 0;
        var longest = (Left: 0, Right: 0);
        for (var x = 0; x < width;)
        {
            var any = 0u;
            var all = uint.MaxValue;
            var next = x + 1;
            if (x + Vector256<uint>.Count <= width && AreAlike(colors[x..], stride, lines))
                next = x + Vector256<uint>.Count;
            for (var line = 0; line < lines; line++)
            {
                any |= colors[line * stride + x];
                all &= colors[line * stride + x];
            }

            if (any != 0)
            {
                left = Math.Min(left, x);
                right = next;
            }

            if (all < Opaque)
                solid = next;
            else if (next - solid > longest.Right - longest.Left)
                longest = (solid, next);
            x = next;
        }

        return new Extent(left, right, longest.Left, longest.Right);
    }

    // Whether the next eight columns are all transparent or all opaque. If so, the caller can treat them like a single column.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool AreAlike(ReadOnlySpan<uint> colors, int stride, int lines)
    {
        var (any, all) = (Vector256<uint>.Zero, Vector256<uint>.AllBitsSet);
        for (var line = 0; line < lines; line++)
        {
            var next = Vector256.Create(colors[(line * stride)..]);
            any |= next;
            all &= next;
        }

        return any == Vector256<uint>.Zero || Vector256.GreaterThanOrEqualAll(all, Vector256.Create(Opaque));
    }

    /// <summary>
    /// The empty and the opaque parts of some rows of pixels. All pixels left of <see cref="Left"/> and right of
    /// <see cref="Right"/> are empty. All pixels between <see cref="SolidLeft"/> and <see cref="SolidRight"/> are opaque.
    /// </summary>
    public readonly struct Extent
    {
        private const int Far = 1 << 20;

        // `Left`, `Right`, `SolidLeft` and `SolidRight`. Joining two extents takes the smaller `Left`, the greater `Right`, the
        // greater `SolidLeft` and the smaller `SolidRight`. `Left` and `SolidRight` are stored with the opposite sign, so that
        // one `Max` does all four.
        private readonly Vector128<int> edges;

        public Extent(int left, int right, int solidLeft, int solidRight) =>
            edges = Vector128.Create(-left, right, solidLeft, -solidRight);

        private Extent(Vector128<int> edges) => this.edges = edges;

        public static Extent Nothing => new(Far, -Far, 0, 0);

        /// <summary>
        /// A starting value for joining extents. Joined with any other extent, the result is that other extent.
        /// </summary>
        public static Extent Unknown => new(Far, -Far, -Far, Far);

        public int Left => -edges[0];

        public int Right => edges[1];

        public int SolidLeft => edges[2];

        public int SolidRight => -edges[3];

        /// <summary>Joins the extents of two groups of pixel rows. Only what is opaque in both groups counts as opaque.</summary>
        public Extent With(Extent other) => new(Vector128.Max(edges, other.edges));

        /// <summary>
        /// Converts the extent from pixels of the picture to tiles of the screen. A tile counts as opaque only if opaque pixels
        /// fill the whole tile.
        /// </summary>
        /// <param name="left">The picture's left edge on the screen.</param>
        /// <param name="tileBits">A tile is 2 to the power of this number of pixels wide.</param>
        public Extent InTiles(int left, int tileBits) =>
            new(edges + Vector128.Create(-left, left, left, -left) + Vector128.Create((1 << tileBits) - 1) >> tileBits);
    }
}
