/*
 * Works out where the lines between technology icons run and which of them are highlighted for a
 * technology, and holds the current selection. PrepareViewData fills both dictionaries: it first
 * walks the chain of groups and lays out the lines of each technology, then gathers from that
 * result the lines to highlight. The lookups only read the dictionaries, so they yield null until
 * it has run. Invalidate drops the whole state, after which PrepareViewData has to run again.
 */
namespace Tessary.Client.Game.Research.Tree;

/// <summary>Data that the views of the tech tree share: the connecting lines and the selected technology.</summary>
public interface ITechTreeViewModel
{
    /// <summary>Calculates the connecting lines. Does nothing if they have been calculated since the login.</summary>
    void PrepareViewData();

    TechTreeTechnologyConnections? GetTechnologyConnectionsById(string id);

    TechTreeTechnologyHighlightedConnections? GetTechnologyHighlightedConnectionsById(string id);

    /// <summary>
    /// Null clears the selection. The value is only stored; no signal is fired from here.
    /// </summary>
    void SetSelectedTechnology(ITechTreeTechnology? technology);

    ITechTreeTechnology? GetSelectedTechnology();
}

public sealed class TechTreeViewModel(ITechTreeModelDataProvider tree) : InvalidatableModel, ITechTreeViewModel
{
    /// <summary>
    /// The first value is the length of the horizontal lines. The second moves the vertical lines
    /// back from the end of the outgoing line, so that the two overlap.
    /// </summary>
    private const float DISTANCE_BETWEEN_TECHNOLOGY_ICON_AND_CENTER = 177.5f, CenterOverlap = 5;

    private readonly Dictionary<string, TechTreeTechnologyConnections> connectionsById = [];
    private readonly Dictionary<string, TechTreeTechnologyHighlightedConnections> highlightedConnectionsById = [];
    private ITechTreeTechnology? selectedTechnology;
    private bool isInitialized;

    public void PrepareViewData()
    {
        if (isInitialized)
            return;
        for (var group = tree.GetTechTreeGroupAtIndex(0); group is not null; group = group.ChildGroup)
        {
            foreach (var (index, technology) in group.GetAllTechnologyIDs().Index())
                connectionsById[technology.Id] = GetTechTreeTechnologyConnections(technology, index, group);
        }

        // Needs connectionsById to be complete, because highlighting reads the lines of parents
        // and children too. Inside the loop above, the lines of later groups would still be
        // missing.
        foreach (var technology in tree.GetAllTechnologies())
            highlightedConnectionsById[technology.Id] = new(technology.Id, GetTechnologyConnectionsForHighlighting(technology));
        isInitialized = true;
    }

    public TechTreeTechnologyConnections? GetTechnologyConnectionsById(string id) => connectionsById.GetValueOrDefault(id);

    public TechTreeTechnologyHighlightedConnections? GetTechnologyHighlightedConnectionsById(string id) =>
        highlightedConnectionsById.GetValueOrDefault(id);

    public void SetSelectedTechnology(ITechTreeTechnology? technology) => selectedTechnology = technology;

    public ITechTreeTechnology? GetSelectedTechnology() => selectedTechnology;

    public override void Invalidate()
    {
        connectionsById.Clear();
        highlightedConnectionsById.Clear();
        selectedTechnology = null;
        isInitialized = false;
    }

    private TechTreeTechnologyConnections GetTechTreeTechnologyConnections(
        ITechTreeTechnology technology, int index, ITechTreeGroup group)
    {
        var number = group.GroupNumber;
        var technologies = group.GetAllTechnologyIDs().Count;
        var way = new Vector2(DISTANCE_BETWEEN_TECHNOLOGY_ICON_AND_CENTER, 0);
        var end = TechTreeHelper.GetTechnologyConnectionEndPosition(index, number, technologies);
        // Group number 0 gets no incoming line, and neither does a technology without parent ids.
        // Otherwise the line runs horizontally and stops at the end position.
        var connections = new TechTreeTechnologyConnections(technology.Id)
        {
            IncomingConnection = number > 0 && technology.TechTreeTechnologyConfig.ParentIds.Count > 0
                ? new TechTreeTechnologyConnection(end - way, end, IsIncomingConnection: true)
                : null,
        };
        // Without children or a filled next group nothing leads onwards: OutgoingConnection is
        // left unset and no center lines are added.
        if (tree.GetTechnologyChildren(technology) is not { Count: > 0 } children
            || group.ChildGroup?.GetAllTechnologyIDs() is not { Count: > 0 } next)
            return connections;

        var start = TechTreeHelper.GetTechnologyConnectionStartPosition(index, number, technologies);
        connections.OutgoingConnection = new TechTreeTechnologyConnection(start, start + way);
        // If start is at x = 0, the outgoing line ends at 177.5 and the vertical lines stand at
        // 172.5.
        var center = start + way - new Vector2(CenterOverlap, 0);
        foreach (var child in children)
        {
            var place = next.Index().FirstOrDefault(other => other.Item.Id == child.Id).Index;
            // Only Y differs between the two ends, so the line is vertical. It ends at the height
            // that belongs to the child's place in the next group.
            var height = TechTreeHelper.GetTechnologyConnectionStartPositionY(place, next.Count);
            var connection = new TechTreeTechnologyConnection(center, center with { Y = height });
            connections.CenterConnections.Add(connection);
            // Lets the highlighting of a child pick the one line that leads to it, without those
            // to its siblings.
            connections.CenterConnectionsByChildrenTechnologyId[child.Id] = connection;
        }

        return connections;
    }

    /// <summary>
    /// Joins a technology's own lines with the adjoining ones: from each parent the outgoing line
    /// and the center line to this technology, from each child the incoming line. With one parent,
    /// two children and no line missing, that makes 4 own lines, 2 from the parent and 2 from the
    /// children, 8 in all.
    /// </summary>
    private List<TechTreeTechnologyConnection> GetTechnologyConnectionsForHighlighting(ITechTreeTechnology technology)
    {
        List<TechTreeTechnologyConnection?> highlighted = [];
        if (GetTechnologyConnectionsById(technology.Id) is { } own)
            highlighted.AddRange([own.IncomingConnection, own.OutgoingConnection, .. own.CenterConnections]);
        foreach (var parent in tree.GetTechnologyParents(technology))
        {
            if (GetTechnologyConnectionsById(parent.Id) is { OutgoingConnection: { } outgoing } lines)
                highlighted.AddRange([outgoing, lines.CenterConnectionsByChildrenTechnologyId.GetValueOrDefault(technology.Id)]);
        }

        foreach (var child in tree.GetTechnologyChildren(technology))
            highlighted.Add(GetTechnologyConnectionsById(child.Id)?.IncomingConnection);
        // Lines that do not exist were added as null; OfType drops them.
        return [.. highlighted.OfType<TechTreeTechnologyConnection>()];
    }
}
