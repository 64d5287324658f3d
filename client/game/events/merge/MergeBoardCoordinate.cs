namespace Tessary.Client.Game.Events.Merge;

/// <summary>A cell by its column and row, from the top left.</summary>
public readonly record struct MergeBoardCoordinate(int X, int Y)
{
    public static readonly MergeBoardCoordinate InvalidCoordinate = new(-1, -1);

    public bool IsInvalid => this == InvalidCoordinate;

    public override string ToString() => $"{X}/{Y}";
}
