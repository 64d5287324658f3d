namespace Tessary.Client.Game.Research.Tree;

/// <summary>The connecting lines that are highlighted while a technology is selected.</summary>
public sealed record TechTreeTechnologyHighlightedConnections(
    string TechnologyId, IReadOnlyList<TechTreeTechnologyConnection> Connections);

/// <summary>Draws the highlighted lines of the selected technology on top of all other lines.</summary>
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
