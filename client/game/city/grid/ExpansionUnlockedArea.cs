namespace Tessary.Client.Game.City.Grid;

/// <summary>The block of land that one expansion adds.</summary>
public sealed class ExpansionUnlockedArea(GridPosition corner) : UnlockedArea(corner.X, corner.Y, EXPANSION_SIZE, EXPANSION_SIZE)
{
    public const int EXPANSION_SIZE = 5;
}
