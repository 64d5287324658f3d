using System.IO.Hashing;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Finds out where a frame differs from the last one, without comparing pixels. The frame is divided into small tiles, and each
/// tile has a checksum of everything that is drawn on it, in order.
/// </summary>
public sealed class ChangeMap
{
    private const int Side = PieceList.TileSide;

    private readonly int columns, rows;
    private readonly SKRectI whole;
    private ulong[] sums, lastSums;

    internal ChangeMap(int width, int height)
    {
        whole = SKRectI.Create(width, height);
        (columns, rows) = ((width + Side - 1) / Side, (height + Side - 1) / Side);
        (sums, lastSums) = (new ulong[columns * rows], new ulong[columns * rows]);
        Pieces = new PieceList(columns, rows);
    }

    /// <summary>Where the last frame differs from the one before it.</summary>
    internal List<SKRectI> Areas { get; } = [];

    /// <summary>How much of the last frame has changed, from 0 to 1.</summary>
    internal float Share { get; private set; } = 1;

    internal PieceList Pieces { get; }

    /// <summary>
    /// The first exception that occurred while this frame's changes were recorded, and the component that was being drawn, if
    /// any.
    /// </summary>
    internal (Component? Source, Exception Exception)? Failure { get; set; }

    /// <summary>
    /// Whether drawings are recorded in <see cref="Pieces"/> and painted later. Otherwise, they are painted immediately.
    /// </summary>
    internal bool TakesPieces { get; set; }

    /// <summary>
    /// Whether the whole frame counts as changed, as it does while a camera moves. The tiles are then not compared, which saves
    /// time.
    /// </summary>
    internal bool IsNew { get; set; }

    /// <summary>
    /// Clears and returns <see cref="Pieces"/>, so that drawings can be recorded there. Null if drawings are painted immediately.
    /// </summary>
    internal PieceList? BeginPieces()
    {
        Pieces.Clear();
        return TakesPieces ? Pieces : null;
    }

    /// <summary>Records that something is about to be drawn.</summary>
    /// <param name="area">The area of the drawing, in pixels. Nothing is drawn outside it.</param>
    /// <param name="what">All values that decide how the drawing will look.</param>
    /// <param name="where">A checksum of the clips and layers that apply to the drawing.</param>
    /// <returns>A checksum of <paramref name="what"/> and <paramref name="where"/>; 0 if the area is outside the frame.</returns>
    internal ulong Note<T>(SKRect area, in T what, ulong where = 0) where T : unmanaged
    {
        var sum = Sum(what, where);
        if (TilesOf(area) is not { } tiles)
            return 0;
        for (var row = tiles.Top; row < tiles.Bottom && !IsNew; row++)
            Mix(sums.AsSpan(row * columns + tiles.Left, tiles.Width), sum);
        return sum;
    }

    /// <summary>Records that a picture is about to be copied without scaling.</summary>
    /// <param name="area">The area of the picture, in pixels. Nothing is drawn outside it.</param>
    /// <param name="what">All values that decide how the picture will look.</param>
    /// <param name="coverage">Tells where the picture is empty and where it is opaque.</param>
    /// <param name="corner">The pixel on which the picture's upper left corner lies.</param>
    /// <param name="hides">
    /// Whether the opaque parts of the picture hide everything below them. False if the picture is drawn translucent.
    /// </param>
    internal void Note<T>(SKRect area, in T what, Coverage coverage, SKPointI corner, bool hides) where T : unmanaged
    {
        if (TilesOf(area) is not { } tiles)
            return;
        var sum = IsNew ? 0 : Sum(what, 0);
        for (var row = tiles.Top; row < tiles.Bottom; row++)
        {
            var extent = PieceList.TilesOf(coverage, corner, row);
            var (left, right) = (Math.Max(tiles.Left, extent.Left), Math.Min(tiles.Right, extent.Right));
            if (left >= right)
                continue;
            var (solidLeft, solidRight) = hides && extent.SolidLeft < extent.SolidRight
                ? (Math.Clamp(extent.SolidLeft, left, right), Math.Clamp(extent.SolidRight, left, right)) : (right, right);
            Pieces.Hide(row, solidLeft, solidRight);
            if (IsNew)
                continue;
            Mix(sums.AsSpan(row * columns + left, solidLeft - left), sum);
            sums.AsSpan(row * columns + solidLeft, solidRight - solidLeft).Fill(sum);
            Mix(sums.AsSpan(row * columns + solidRight, right - solidRight), sum);
        }
    }

    /// <summary>Enlarges an area until it consists of whole tiles.</summary>
    internal static Rect WholeTiles(Rect area) => Rect.FromMinMax(
        Vector2.Truncate(area.Min / Side) * Side, (Vector2.Truncate(area.Max / Side) + Vector2.One) * Side);

    internal static ulong Sum<T>(in T what, ulong where) where T : unmanaged =>
        XxHash3.HashToUInt64(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in what)), (long)where);

    /// <summary>Ends a frame and finds out where it has changed.</summary>
    internal void Finish()
    {
        if (IsNew)
        {
            Forget();
            return;
        }

        Areas.Clear();
        var changed = 0;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var first = column;
                while (column < columns && sums[row * columns + column] != lastSums[row * columns + column])
                    column++;
                if (column == first)
                    continue;
                changed += column - first;
                Add(SKRectI.Intersect(whole, new SKRectI(first * Side, row * Side, column * Side, (row + 1) * Side)));
            }
        }

        Share = (float)changed / sums.Length;
        (sums, lastSums) = (lastSums, sums);
        Array.Clear(sums);
    }

    /// <summary>Ends a frame whose changes are unknown. This frame and the next one count as changed everywhere.</summary>
    internal void Forget()
    {
        Array.Clear(sums);
        Array.Clear(lastSums);
        Areas.Clear();
        Areas.Add(whole);
        Share = 1;
        IsNew = false;
    }

    private static void Mix(Span<ulong> tiles, ulong sum)
    {
        foreach (ref var tile in tiles)
            tile = tile * 0x9E3779B97F4A7C15 ^ sum;
    }

    private SKRectI? TilesOf(SKRect area)
    {
        var pixels = SKRectI.Intersect(whole, SKRectI.Ceiling(area, outwards: true));
        return pixels is not { Width: > 0, Height: > 0 } ? null : new SKRectI(
            pixels.Left / Side, pixels.Top / Side, (pixels.Right - 1) / Side + 1, (pixels.Bottom - 1) / Side + 1);
    }

    private void Add(SKRectI area)
    {
        for (var i = 0; i < Areas.Count; i++)
        {
            if (Areas[i].Bottom != area.Top || Areas[i].Left != area.Left || Areas[i].Right != area.Right)
                continue;
            Areas[i] = Areas[i] with { Bottom = area.Bottom };
            return;
        }

        Areas.Add(area);
    }
}
