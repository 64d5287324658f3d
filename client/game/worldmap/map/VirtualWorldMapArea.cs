namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A placeholder for an area that the server has not sent yet.</summary>
public sealed class VirtualWorldMapArea(OffsetCoordinate cellPosition) : IWorldMapArea
{
    public string Id { get; } = $"{cellPosition.Q},{cellPosition.R}";

    public OffsetCoordinate CellPosition => cellPosition;

    public override string ToString() => $"VirtualWorldMapArea ({Id})";
}
