namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A picture on one of a cell's upper edges, such as trees or a lake.</summary>
public readonly record struct CellDecoration(string SpriteName, Vector2 Position);
