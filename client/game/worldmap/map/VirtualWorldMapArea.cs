namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Stands for an area that has not been received.</summary>
public sealed class VirtualWorldMapArea(OffsetCoordinate cellPosition) : IWorldMapArea
{
    public string Id { get; } = $"{cellPosition.Q},{cellPosition.R}";

    public OffsetCoordinate CellPosition => cellPosition;

    public override string ToString() => $"VirtualWorldMapArea ({Id})";
}
