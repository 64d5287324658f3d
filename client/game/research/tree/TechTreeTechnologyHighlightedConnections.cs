namespace Tessary.Client.Game.Research.Tree;

/// <summary>The lines that light up when a technology is chosen.</summary>
public sealed record TechTreeTechnologyHighlightedConnections(
    string TechnologyId, IReadOnlyList<TechTreeTechnologyConnection> Connections);
