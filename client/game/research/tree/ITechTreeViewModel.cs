namespace Tessary.Client.Game.Research.Tree;

/// <summary>What the tree's views share: its lines and the chosen technology.</summary>
public interface ITechTreeViewModel
{
    /// <summary>Works out the lines, once for each login.</summary>
    void PrepareViewData();

    TechTreeTechnologyConnections? GetTechnologyConnectionsById(string id);

    TechTreeTechnologyHighlightedConnections? GetTechnologyHighlightedConnectionsById(string id);

    void SetSelectedTechnology(ITechTreeTechnology? technology);

    ITechTreeTechnology? GetSelectedTechnology();
}
