namespace Tessary.Platform.Drawing;

/// <summary>Finds out where a picture has much detail, as in leaves, and where it has little, as on a lawn.</summary>
internal sealed class PictureDetail
{
    /// <summary>The highest amount of detail that a place can have. A smooth place, such as a lawn, has 0.</summary>
    public const int Full = 256;

    private const int Side = 8, Half = Side / 2;

    /// <summary>Only every second pixel of every second row is examined.</summary>
    private const int Step = 2;

    /// <summary>
    /// How many per cent of the pixels around a place differ from their neighbours. Up to <c>SmoothPercent</c>, the place
    /// counts as smooth. From <c>DetailedPercent</c> on, it has full detail.
    /// </summary>
    private const int SmoothPercent = 40, DetailedPercent = 62;

    private readonly int width, columns, rows;
    private readonly int[] weights, across;

    public PictureDetail(ReadOnlySpan<uint> pixels, int width)
    {
        this.width = width;
        (columns, rows) = (Math.Max(width / Side, 1), Math.Max(pixels.Length / width / Side, 1));
        var counts = new int[columns * rows];
        for (var y = Step; y < pixels.Length / width; y += Step)
        {
            var row = pixels.Slice(y * width, width);
            var above = pixels.Slice((y - Step) * width, width);
            var line = counts.AsSpan(Math.Min(y / Side, rows - 1) * columns, columns);
            var before = GreenOf(row[0]);
            for (var x = Step; x < width; x += Step)
            {
                var green = GreenOf(row[x]);
                if (Math.Max(Math.Abs(green - before), Math.Abs(green - GreenOf(above[x]))) * 20 > green + 25)
                    line[Math.Min(x / Side, columns - 1)]++;
                before = green;
            }
        }

        weights = new int[counts.Length];
        across = new int[columns];
        for (var i = 0; i < weights.Length; i++)
            weights[i] = WeightOf(Around(counts, i % columns, i / columns));
    }

    /// <summary>Calculates the amounts of detail for a row of pixels. Call this before <see cref="SpanAt"/>.</summary>
    public void ReadRow(int y)
    {
        var upper = Math.Clamp((y - Half) / Side, 0, rows - 1);
        var lower = Math.Min(upper + 1, rows - 1);
        var way = Math.Clamp(y - Half - upper * Side, 0, Side);
        for (var i = 0; i < across.Length; i++)
            across[i] = (weights[upper * columns + i] * (Side - way) + weights[lower * columns + i] * way) / Side;
    }

    /// <summary>
    /// Returns how much detail the picture has at this pixel (<c>From</c>) and at the later pixel <c>End</c> of the row
    /// (<c>To</c>), from 0 to <see cref="Full"/>. Between the two pixels, the detail changes evenly.
    /// </summary>
    public (int End, int From, int To) SpanAt(int x)
    {
        if (x < Half)
            return (Math.Min(Half, width), across[0], across[0]);
        var column = (x - Half) / Side;
        return column >= columns - 1
            ? (width, across[^1], across[^1])
            : (x + Side, across[column], across[column + 1]);
    }

    private static int GreenOf(uint pixel) => (int)(pixel >> 8 & 255);

    private static int WeightOf(int percent)
    {
        var t = Math.Clamp((percent - SmoothPercent) / (float)(DetailedPercent - SmoothPercent), 0, 1);
        return (int)(t * t * (3 - 2 * t) * Full);
    }

    private int Around(int[] counts, int column, int row)
    {
        var sum = 0;
        for (var y = row - 1; y <= row + 1; y++)
        {
            for (var x = column - 1; x <= column + 1; x++)
                sum += counts[Math.Clamp(y, 0, rows - 1) * columns + Math.Clamp(x, 0, columns - 1)];
        }

        return sum * 100 * Step * Step / (9 * Side * Side);
    }
}
