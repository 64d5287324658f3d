namespace Tessary.Platform.Ui.Layouts;

/// <summary>Places its children in a grid of equal cells, starting at the top left.</summary>
public class GridLayoutGroup : LayoutGroup
{
    public Vector2 CellSize { get; set => Change(ref field, value); } = new(100);

    /// <summary>The gaps between columns and between rows.</summary>
    public Vector2 Spacing { get; set => Change(ref field, value); }

    /// <summary>
    /// The number of columns. If neither this nor <see cref="Rows"/> is set, there are as many columns as fit into the width.
    /// </summary>
    public int Columns { get; set => Change(ref field, value); }

    /// <summary>
    /// The number of rows of a grid that is filled column by column and grows sideways. Ignored if <see cref="Columns"/> is set.
    /// </summary>
    public int Rows { get; set => Change(ref field, value); }

    private bool GrowsSideways => Rows > 0 && Columns <= 0;

    public override LayoutSize Measure(Axis axis)
    {
        var count = CollectMembers().Count;
        var padding = Padding.Along(axis);
        if (axis == Axis.Horizontal && Columns <= 0 && Rows <= 0)
            return new LayoutSize(padding + Span(axis, Math.Min(count, 1)), padding + Span(axis, count));
        var size = padding + Span(axis, Shape(count).Along(axis));
        return new LayoutSize(size, size);
    }

    protected internal override void Arrange(Axis axis)
    {
        var members = CollectMembers();
        var shape = Shape(members.Count);
        var (columns, rows) = ((int)shape.X, (int)shape.Y);
        var start = StartOf(axis, Span(axis, shape.Along(axis)));
        for (var i = 0; i < members.Count; i++)
        {
            var cell = GrowsSideways ? new Vector2(i / rows, i % rows) : new Vector2(i % columns, i / columns);
            Place(members[i], axis, start + (cell * (CellSize + Spacing)).Along(axis), CellSize.Along(axis));
        }
    }

    private float Span(Axis axis, float cells) => Math.Max(cells * (CellSize + Spacing).Along(axis) - Spacing.Along(axis), 0);

    private Vector2 Shape(int count)
    {
        if (count == 0)
            return Vector2.Zero;
        if (GrowsSideways)
            return new Vector2((count + Rows - 1) / Rows, Math.Min(Rows, count));
        var columns = Columns > 0 ? Columns : (int)((Room(Axis.Horizontal) + Spacing.X + 0.01f) / (CellSize.X + Spacing.X));
        columns = Math.Clamp(columns, 1, count);
        return new Vector2(columns, (count + columns - 1) / columns);
    }
}
