namespace Tessary.Client.Game.Research.Tree;

/// <summary>The lines that light up when a technology is chosen.</summary>
public sealed record TechTreeTechnologyHighlightedConnections(
    string TechnologyId, IReadOnlyList<TechTreeTechnologyConnection> Connections);

/// <summary>The lines of the chosen technology, over all others.</summary>
public sealed class TechTreeTechnologyHighlightedConnectionsView : AbstractTechTreeTechnologyConnectionsView
{
    private const string HIGHLIGHTED_CONNECTION_IMAGE_TEMPLATE = "TechTreeSkillConnectionHighlightedImage";

    protected override string GetConnectionTemplateName => HIGHLIGHTED_CONNECTION_IMAGE_TEMPLATE;

    public void SetConnections(IReadOnlyList<TechTreeTechnologyConnection> connections)
    {
        foreach (var connection in connections)
            DrawConnection(connection);
    }
}
