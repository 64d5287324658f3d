namespace Tessary.Client.Game.Research.Tree;

/// <summary>One straight piece of the lines between technologies.</summary>
/// <param name="IsIncomingConnection">Whether it ends at a technology, with an arrow.</param>
public sealed record TechTreeTechnologyConnection(Vector2 StartPoint, Vector2 EndPoint, bool IsIncomingConnection = false);
