namespace Tessary.Client.Game.Events.Merge;

/// <summary>The column and row of a cell. The cell at the top left is 0/0.</summary>
public readonly record struct MergeBoardCoordinate(int X, int Y)
{
    public static readonly MergeBoardCoordinate InvalidCoordinate = new(-1, -1);

    public bool IsInvalid => this == InvalidCoordinate;

    public override string ToString() => $"{X}/{Y}";
}
