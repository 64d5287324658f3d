namespace Tessary.Client.Game.Research.Tree;

/// <summary>A straight part of the line between two technologies.</summary>
/// <param name="IsIncomingConnection">Whether this part ends at a technology, with an arrow.</param>
public sealed record TechTreeTechnologyConnection(Vector2 StartPoint, Vector2 EndPoint, bool IsIncomingConnection = false);

/// <summary>All parts of lines that are drawn for one technology.</summary>
public sealed class TechTreeTechnologyConnections(string technologyId)
{
    public string TechnologyId => technologyId;

    public TechTreeTechnologyConnection? IncomingConnection { get; init; }

    public TechTreeTechnologyConnection? OutgoingConnection { get; set; }

    /// <summary>The vertical part of the line to each child technology.</summary>
    public List<TechTreeTechnologyConnection> CenterConnections { get; } = [];

    public Dictionary<string, TechTreeTechnologyConnection> CenterConnectionsByChildrenTechnologyId { get; } = [];
}
