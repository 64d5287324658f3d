using System.IO.Hashing;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Finds out where a picture differs from the one before it without looking at pixels: each small tile of it sums up, in order,
/// all that is drawn on it.
/// </summary>
public sealed class ChangeMap
{
    private const int SideBits = 4, Side = 1 << SideBits;

    // For so many pictures no more than a share of them must have changed before it is worth finding out what hides what. Only
    // what stood still all the while, as the back of a window does below a list that scrolls, is worth it sooner.
    private const int Patience = 30;
    private const float Calm = 0.3f;

    // Small pictures hide little, and most of them walk about. Large ones may come to rest at many places.
    private const int LeastSide = 64, MostCoverages = 16;

    // What so many hide is found out in the time of one picture, which is soon all of them, and never long.
    private const int MostLooks = 4;

    private readonly int columns, rows;
    private readonly SKRectI whole;

    // For each tile, the first piece of which something can be seen there.
    private readonly int[] firstSeen;
    private ulong[] sums, lastSums;
    private int unknown, pictures, calmFor, looks;
    private ulong lastSum;

    // The tiles on which something was noted last.
    private SKRectI lastTiles;

    internal ChangeMap(int width, int height)
    {
        whole = SKRectI.Create(width, height);
        (columns, rows) = ((width + Side - 1) / Side, (height + Side - 1) / Side);
        (sums, lastSums, firstSeen) = (new ulong[columns * rows], new ulong[columns * rows], new int[columns * rows]);
    }

    /// <summary>Where the last picture differs from the one before it.</summary>
    internal List<SKRectI> Areas { get; } = [];

    /// <summary>How much of the picture they cover, from 0 to 1.</summary>
    internal float Share { get; private set; } = 1;

    internal PieceList Pieces { get; } = new();

    /// <summary>
    /// What was thrown first while this was being told of a picture, and by whom: a component's own fault, or one of the notes.
    /// </summary>
    internal (Component? Source, Exception Exception)? Failure { get; set; }

    /// <summary>Whether <see cref="Pieces"/> are noted down, to be drawn later.</summary>
    internal bool TakesPieces { get; set; }

    /// <summary>Begins anew, over all that was drawn until now.</summary>
    internal PieceList? BeginPieces()
    {
        Pieces.Clear();
        Array.Clear(firstSeen);
        return TakesPieces ? Pieces : null;
    }

    /// <summary>Says that something is about to be drawn.</summary>
    /// <param name="area">In pixels; nothing outside it changes.</param>
    /// <param name="what">All that decides how it will look.</param>
    /// <param name="where">What it is drawn through, such as a clip.</param>
    /// <returns>The sum of what and where.</returns>
    internal ulong Note<T>(SKRect area, in T what, ulong where = 0) where T : unmanaged
    {
        var pixels = SKRectI.Intersect(whole, SKRectI.Ceiling(area, outwards: true));
        if (pixels is not { Width: > 0, Height: > 0 })
        {
            lastTiles = SKRectI.Empty;
            return 0;
        }

        var sum = lastSum = Sum(what, where);
        var (left, right) = (pixels.Left / Side, (pixels.Right - 1) / Side + 1);
        lastTiles = new SKRectI(left, pixels.Top / Side, right, (pixels.Bottom - 1) / Side + 1);
        for (var row = lastTiles.Top; row < lastTiles.Bottom; row++)
        {
            foreach (ref var tile in sums.AsSpan(row * columns + left, right - left))
                tile = tile * 0x9E3779B97F4A7C15 ^ sum;
        }

        return sum;
    }

    /// <summary>Says that nothing is known of what is about to be drawn.</summary>
    internal void NoteUnknown(SKRect area) => Note(area, ++unknown);

    /// <summary>What a picture covers of the tiles, if there was time to find out.</summary>
    internal Coverage? CoverageOf(Texture picture, int left, int top)
    {
        if (Math.Min(picture.Width, picture.Height) < LeastSide)
            return null;
        var (x, y) = (left & Side - 1, top & Side - 1);
        if (picture.Coverages.TryGetValue((x, y), out var known) && known is not null
            || calmFor < Patience && !StandsStill(picture, left, top))
            return known;
        if (picture.Coverages.Count >= MostCoverages)
            picture.Coverages.Clear();

        // What moves is somewhere else by the next picture, and would take up all the time for those that rest.
        if (picture.Coverages.TryAdd((x, y), null) || looks == 0)
            return null;
        looks--;
        return picture.Coverages[(x, y)] = new Coverage(picture.Image, Side, x, y);
    }

    /// <summary>
    /// Says that what was noted last is such a picture as it is, so that whatever its solid parts hide may change unseen.
    /// </summary>
    internal void Hide(Coverage by, int left, int top)
    {
        var (column, row) = (left >> SideBits, top >> SideBits);
        for (var y = lastTiles.Top; y < lastTiles.Bottom; y++)
        {
            for (var x = lastTiles.Left; x < lastTiles.Right; x++)
            {
                if (by[x - column, y - row] == Coverage.Part.Solid)
                    (sums[y * columns + x], firstSeen[y * columns + x]) = (lastSum, Pieces.Count - 1);
            }
        }
    }

    /// <summary>Whether anything of a piece can be seen there.</summary>
    internal bool Shows(int number, in PieceList.Piece piece, SKRectI area)
    {
        var (left, top) = ((int)piece.Place.Left >> SideBits, (int)piece.Place.Top >> SideBits);
        for (var row = area.Top >> SideBits; row <= area.Bottom - 1 >> SideBits; row++)
        {
            for (var column = area.Left >> SideBits; column <= area.Right - 1 >> SideBits; column++)
            {
                if (firstSeen[row * columns + column] > number)
                    continue;
                if (piece.Coverage is not { } coverage)
                    return true;
                var (x, y) = (column - left, row - top);
                if ((uint)x < (uint)coverage.Columns && (uint)y < (uint)coverage.Rows && coverage[x, y] != Coverage.Part.Clear)
                    return true;
            }
        }

        return false;
    }

    /// <summary>That area with all of the tiles at its edges.</summary>
    internal static Rect WholeTiles(Rect area) => Rect.FromMinMax(
        Vector2.Truncate(area.Min / Side) * Side, (Vector2.Truncate(area.Max / Side) + Vector2.One) * Side);

    internal static ulong Sum<T>(in T what, ulong where) where T : unmanaged =>
        XxHash3.HashToUInt64(MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in what)), (long)where);

    /// <summary>Ends a picture.</summary>
    internal void Finish()
    {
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
        calmFor = Share < Calm ? calmFor + 1 : 0;
        looks = MostLooks;
        pictures++;
        (sums, lastSums) = (lastSums, sums);
        Array.Clear(sums);
    }

    /// <summary>Ends a picture of which nothing is known. It counts as changed all over, and so will the next.</summary>
    internal void Forget()
    {
        Array.Clear(sums);
        Array.Clear(lastSums);
        Areas.Clear();
        Areas.Add(whole);
        (Share, calmFor, Failure) = (1, 0, null);
    }

    private bool StandsStill(Texture picture, int left, int top)
    {
        if ((picture.Standing.Left, picture.Standing.Top) != (left, top))
            picture.Standing = (left, top, pictures);
        return pictures - picture.Standing.Since >= Patience;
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
