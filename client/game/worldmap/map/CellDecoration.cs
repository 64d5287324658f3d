namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>What grows on one upper edge of a cell.</summary>
public readonly record struct CellDecoration(string SpriteName, Vector2 Position);
