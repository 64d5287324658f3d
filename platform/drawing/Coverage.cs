using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>What a picture leaves to be seen below it, told by the tiles of a grid on which it lies.</summary>
internal sealed class Coverage
{
    private readonly Part[] parts;

    /// <param name="image">The picture.</param>
    /// <param name="side">Of a tile.</param>
    /// <param name="left">Where in a tile it begins.</param>
    /// <param name="top">As well.</param>
    public Coverage(SKImage image, int side, int left, int top)
    {
        (Columns, Rows) = ((left + image.Width + side - 1) / side, (top + image.Height + side - 1) / side);
        parts = new Part[Columns * Rows];
        using var pixels = image.PeekPixels();
        if (pixels is null)
            return;
        var colors = pixels.GetPixelSpan<uint>();
        var width = pixels.RowBytes / sizeof(uint);
        for (var row = 0; row < Rows; row++)
        {
            var (firstLine, lastLine) = (Math.Max(row * side - top, 0), Math.Min((row + 1) * side - top, image.Height));
            for (var column = 0; column < Columns; column++)
            {
                var (first, last) = (Math.Max(column * side - left, 0), Math.Min((column + 1) * side - left, image.Width));
                var (isClear, isSolid) = (true, last - first == side && lastLine - firstLine == side);
                for (var line = firstLine; line < lastLine && (isClear || isSolid); line++)
                {
                    // The runtime's own searches make garbage for each of so many short parts.
                    var (any, all) = (0u, uint.MaxValue);
                    foreach (var color in colors.Slice(line * width + first, last - first))
                        (any, all) = (any | color, all & color);
                    isClear &= any == 0;
                    isSolid &= all >= 0xFF000000u;
                }

                parts[row * Columns + column] = isClear ? Part.Clear : isSolid ? Part.Solid : Part.Mixed;
            }
        }
    }

    public enum Part : byte
    {
        Mixed,
        Clear,
        Solid,
    }

    public int Columns { get; }

    public int Rows { get; }

    public Part this[int column, int row] => parts[row * Columns + column];
}
