namespace Tessary.Client.Game.Research.Tree;

/// <summary>One straight piece of the lines between technologies.</summary>
/// <param name="IsIncomingConnection">Whether it ends at a technology, with an arrow.</param>
public sealed record TechTreeTechnologyConnection(Vector2 StartPoint, Vector2 EndPoint, bool IsIncomingConnection = false);

/// <summary>The lines drawn for one technology.</summary>
public sealed class TechTreeTechnologyConnections(string technologyId)
{
    public string TechnologyId => technologyId;

    public TechTreeTechnologyConnection? IncomingConnection { get; init; }

    public TechTreeTechnologyConnection? OutgoingConnection { get; set; }

    /// <summary>The upright pieces between two columns, one for each child.</summary>
    public List<TechTreeTechnologyConnection> CenterConnections { get; } = [];

    public Dictionary<string, TechTreeTechnologyConnection> CenterConnectionsByChildrenTechnologyId { get; } = [];
}
