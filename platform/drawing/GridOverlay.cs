using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>A marked rectangle, measured in cells. Without colours of its own, it has those of the overlay.</summary>
public readonly record struct GridMark(Rect Area, Color? Color = null, Color? BorderColor = null)
{
    public static implicit operator GridMark(Rect area) => new(area);
}

/// <summary>
/// Draws the lines of a slanted grid, and marks rectangles of cells. Only cells that count as open have lines around them, such
/// as those on which a player may build. The alpha of <c>Color</c> fades the whole overlay.
/// </summary>
public sealed class GridOverlay : WorldRenderer
{
    private SKPoint[] lines = [];
    private int edition;

    /// <summary>
    /// The offset from one column to the next, in local coordinates. The grid's corner (0, 0) lies on the node.
    /// </summary>
    public Vector2 ColumnStep { get; set; } = Vector2.UnitX;

    /// <summary>The offset from one row to the next.</summary>
    public Vector2 RowStep { get; set; } = Vector2.UnitY;

    public int Columns { get; private set; }

    public int Rows { get; private set; }

    public Color LineColor { get; set; } = new(1, 1, 1, 0.35f);

    public List<GridMark> Marks { get; } = [];

    public Color MarkColor { get; set; } = new(1, 1, 1, 0.35f);

    public Color MarkBorderColor { get; set; } = Color.White;

    /// <summary>In cells.</summary>
    public float MarkBorderWidth { get; set; } = 0.07f;

    public override Rect LocalBounds => new Rect(-1, -1, Columns + 2, Rows + 2).Transformed(FromCells);

    private Matrix3x2 FromCells => new(ColumnStep.X, ColumnStep.Y, RowStep.X, RowStep.Y, 0, 0);

    /// <summary>
    /// Sets the size of the grid. <c>isOpen(column, row)</c> tells whether to draw lines around a cell. By default, all cells
    /// have lines.
    /// </summary>
    public void SetCells(int columns, int rows, Func<int, int, bool>? isOpen = null)
    {
        (Columns, Rows) = (columns, rows);
        var ends = new List<SKPoint>();
        for (var row = 0; row <= rows; row++)
            Trace(columns, column => Open(column, row) || Open(column, row - 1), column => new SKPoint(column, row));
        for (var column = 0; column <= columns; column++)
            Trace(rows, row => Open(column, row) || Open(column - 1, row), row => new SKPoint(column, row));
        lines = [.. ends];
        edition++;

        bool Open(int column, int row) => (uint)column < columns && (uint)row < rows && (isOpen?.Invoke(column, row) ?? true);

        void Trace(int length, Func<int, bool> isDrawn, Func<int, SKPoint> point)
        {
            for (var step = 0; step <= length; step++)
            {
                if (isDrawn(step) != (ends.Count % 2 == 1))
                    ends.Add(point(step));
            }
        }
    }

    protected override void Draw(Painter painter)
    {
        var canvas = painter.Sketch(LocalBounds.ToSkia(), (edition, ColumnStep, RowStep, LineColor * Color));
        canvas.Save();
        canvas.Concat(FromCells.ToSkia());
        canvas.DrawPoints(SKPointMode.Lines, lines, painter.Paint(LineColor * Color));
        foreach (var (mark, ownColor, ownBorderColor) in Marks)
        {
            if (mark.Width <= 0 || mark.Height <= 0)
                continue;
            var color = (ownColor ?? MarkColor) * Color;
            var borderColor = (ownBorderColor ?? MarkBorderColor) * Color;
            var margin = new Vector2(MarkBorderWidth);
            painter.Sketch(
                new Rect(mark.Min - margin, mark.Size + 2 * margin).Transformed(FromCells).ToSkia(),
                (mark, color, borderColor, MarkBorderWidth));
            canvas.DrawRect(mark.ToSkia(), painter.Paint(color));
            var border = painter.Paint(borderColor);
            border.IsStroke = true;
            border.StrokeWidth = MarkBorderWidth;
            border.StrokeJoin = SKStrokeJoin.Round;
            canvas.DrawRect(mark.ToSkia(), border);
        }

        canvas.Restore();
    }
}
