namespace Tessary.Client.Game.City.Grid;

/// <summary>A cell of the city. From the top corner, X grows to the lower right and Y to the lower left.</summary>
public readonly record struct GridPosition(int X, int Y)
{
    public static readonly GridPosition UnsetPosition = default;
    public static readonly GridPosition X_AXIS_STEP = new(1, 0), Y_AXIS_STEP = new(0, 1);

    /// <summary>
    /// False only for <see cref="UnsetPosition"/>. The <c>==</c> operator also compares this property, so
    /// <see cref="UnsetPosition"/> does not equal the cell (0, 0).
    /// </summary>
    public bool IsSet { get; } = true;

    public float Magnitude => MathF.Sqrt(X * X + Y * Y);

    public static GridPosition operator +(GridPosition a, GridPosition b) => new(a.X + b.X, a.Y + b.Y);

    public static GridPosition operator -(GridPosition a, GridPosition b) => new(a.X - b.X, a.Y - b.Y);

    /// <summary>Compares the coordinates and ignores <see cref="IsSet"/>.</summary>
    public bool IsEqualTo(int x, int y) => X == x && Y == y;

    /// <summary>Shortens a distance along the X or Y axis to one cell. For example, (5, 0) becomes (1, 0).</summary>
    public GridPosition Normalize() => (int)Magnitude is > 0 and var length ? new(X / length, Y / length) : new(0, 0);

    /// <summary>
    /// The neighbours towards minus X, plus X, minus Y and plus Y, in this order. They may lie outside the map.
    /// </summary>
    public List<GridPosition> GetNeighbours() => [this - X_AXIS_STEP, this + X_AXIS_STEP, this - Y_AXIS_STEP, this + Y_AXIS_STEP];

    public Vector2 ToVector() => new(X, Y);

    public override int GetHashCode() => X * 256 + Y;

    public override string ToString() => $"{X},{Y}";
}
