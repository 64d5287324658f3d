namespace Tessary.Client.Game.WorldMap;

/// <summary>A cell of the hexagonal world map, or an area of it, by column and row.</summary>
public readonly record struct OffsetCoordinate(int Q, int R);
