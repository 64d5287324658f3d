namespace Tessary.Platform.Drawing;

/// <summary>Where a picture is full of detail, as leaves are, and where it lies even, as a lawn does, shadows included.</summary>
internal sealed class PictureDetail
{
    /// <summary>The weight of a place that is full of detail; an even one has 0.</summary>
    public const int Full = 256;

    private const int Side = 8;

    /// <summary>Of the pixels around, in hundredths: up to how many may differ from their neighbours on even ground.</summary>
    private const int FewestHundredths = 40, MostHundredths = 62;

    private readonly int columns, rows;
    private readonly int[] weights;

    public PictureDetail(ReadOnlySpan<uint> pixels, int width)
    {
        (columns, rows) = (Math.Max(width / Side, 1), Math.Max(pixels.Length / width / Side, 1));
        var counts = new int[columns * rows];
        for (var y = 2; y < pixels.Length / width; y++)
        {
            var row = pixels.Slice(y * width, width);
            var above = pixels.Slice((y - 2) * width, width);
            var line = counts.AsSpan(Math.Min(y / Side, rows - 1) * columns, columns);
            for (var x = 2; x < width; x++)
            {
                var green = GreenOf(row[x]);
                if (Math.Max(Math.Abs(green - GreenOf(row[x - 2])), Math.Abs(green - GreenOf(above[x]))) * 20 > green + 25)
                    line[Math.Min(x / Side, columns - 1)]++;
            }
        }

        weights = new int[counts.Length];
        for (var i = 0; i < weights.Length; i++)
            weights[i] = WeightOf(Around(counts, i % columns, i / columns));
    }

    /// <summary>Fills in the weight of each pixel of a row.</summary>
    public void ReadRow(int y, Span<int> into)
    {
        var (upper, lower, down) = Between(y, rows);
        for (var x = 0; x < into.Length; x++)
        {
            var (left, right, along) = Between(x, columns);
            var above = weights[upper * columns + left] * (2 * Side - along) + weights[upper * columns + right] * along;
            var below = weights[lower * columns + left] * (2 * Side - along) + weights[lower * columns + right] * along;
            into[x] = (above * (2 * Side - down) + below * down) / (4 * Side * Side);
        }
    }

    private static int GreenOf(uint pixel) => (int)(pixel >> 8 & 255);

    // Between the middles of two blocks, in halves of a pixel.
    private static (int Before, int After, int Way) Between(int place, int count)
    {
        var halves = Math.Max(2 * place + 1 - Side, 0);
        var before = Math.Min(halves / (2 * Side), count - 1);
        return (before, Math.Min(before + 1, count - 1), halves % (2 * Side));
    }

    private static int WeightOf(int hundredths)
    {
        var t = Math.Clamp((hundredths - FewestHundredths) / (float)(MostHundredths - FewestHundredths), 0, 1);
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

        return sum * 100 / (9 * Side * Side);
    }
}
