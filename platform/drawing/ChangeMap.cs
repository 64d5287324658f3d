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
    private const int Side = 32;

    private readonly int columns, rows;
    private readonly SKRectI whole;
    private ulong[] sums, lastSums;
    private int drawings;

    internal ChangeMap(int width, int height)
    {
        whole = SKRectI.Create(width, height);
        (columns, rows) = ((width + Side - 1) / Side, (height + Side - 1) / Side);
        (sums, lastSums) = (new ulong[columns * rows], new ulong[columns * rows]);
    }

    /// <summary>Where the last picture differs from the one before it.</summary>
    internal List<SKRectI> Areas { get; } = [];

    /// <summary>How much of the picture they cover, from 0 to 1.</summary>
    internal float Share { get; private set; } = 1;

    /// <summary>Says that something is about to be drawn.</summary>
    /// <param name="area">In pixels; nothing outside it changes.</param>
    /// <param name="what">All that decides how it will look.</param>
    /// <param name="where">What it is drawn through, such as a clip.</param>
    internal void Note<T>(SKRect area, in T what, ulong where = 0) where T : unmanaged
    {
        var pixels = SKRectI.Intersect(whole, SKRectI.Ceiling(area, outwards: true));
        if (pixels.IsEmpty)
            return;
        var sum = Sum(what, where);
        var (left, right) = (pixels.Left / Side, (pixels.Right - 1) / Side);
        for (var row = pixels.Top / Side; row <= (pixels.Bottom - 1) / Side; row++)
        {
            foreach (ref var tile in sums.AsSpan(row * columns + left, right - left + 1))
                tile = tile * 0x9E3779B97F4A7C15 ^ sum;
        }
    }

    /// <summary>Says that nothing is known of what is about to be drawn.</summary>
    internal void NoteUnknown(SKRect area) => Note(area, ++drawings);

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
        (sums, lastSums) = (lastSums, sums);
        Array.Clear(sums);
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
