/*
 * Keeps a view and its connection lines for each tech tree column in view. The caller first hands
 * over the two arrays with Setup, can then set the content width with UpdateSize, and passes the
 * visible column numbers to DrawTechnologyGroups whenever they change. Columns are instantiated
 * from a template, while the nodes for lines come from a pool. Separately, clicking or scrolling
 * to a technology draws its highlighted connections.
 */
namespace Tessary.Client.Game.Research.Tree;

/// <summary>Creates the columns of the tech tree that are in view, with their lines, and removes all other columns.</summary>
public sealed class TechTreeContentMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Key under which the pool hands out nodes for connection lines.
    /// </summary>
    private const string ConnectionsContainer = "TechTreeConnectionsContainer";
    private const float RightMargin = 22;

    [Wired] private readonly Template groupTemplate = null!;
    [Wired] private readonly Node content = null!, connectionsLayer = null!;
    [Wired] private readonly TechTreeTechnologyHighlightedConnectionsView highlightedConnections = null!;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeViewModel viewModel = null!;
    [Inject] private readonly ITechTreeObjectPool pool = null!;

    /// <summary>
    /// Both arrays are indexed by group number and must have the same length, because
    /// CleanUpExistingObjects uses one index for both. They are the caller's own arrays, so the
    /// caller sees each change made here.
    /// </summary>
    private TechTreeTechnologyGroupMediator?[] technologyGroupViews = [];
    private List<TechTreeTechnologyConnectionsView>?[] technologyConnectionsByGroup = [];
    private ITechTreeTechnology? highlightedTechnology;

    /// <summary>Sets the arrays that will hold the views. A group's entries are null while the group is out of view.</summary>
    public void Setup(
        TechTreeTechnologyGroupMediator?[] groupViews, List<TechTreeTechnologyConnectionsView>?[] connectionsByGroup)
    {
        technologyGroupViews = groupViews;
        technologyConnectionsByGroup = connectionsByGroup;
    }

    /// <summary>
    /// Needs Setup first, because the width follows from the array length. With 20 groups numbered
    /// 0 to 19, it takes the position for index 20, just past the last column, and adds the margin
    /// and the extra width.
    /// </summary>
    public void UpdateSize(float additionalWidth) => content.SetSize(
        Axis.Horizontal,
        TechTreeHelper.GetTechnologyGroupPositionX(technologyGroupViews.Length) + RightMargin + additionalWidth);

    public float GetContentWidth() => content.Size.X;

    /// <summary>
    /// Columns that stay in view are kept. Going from groups 2 to 5 to groups 4 to 7 removes 2 and
    /// 3, keeps 4 and 5, and adds 6 and 7. The numbers must be valid indexes of the arrays.
    /// </summary>
    public void DrawTechnologyGroups(IReadOnlyList<int> visibleGroups)
    {
        CleanUpExistingObjects(visibleGroups);
        foreach (var group in visibleGroups)
        {
            if (technologyGroupViews[group] is null)
                AddTechnologyGroup(group);
        }
    }

    /// <summary>
    /// An empty list removes all columns. Entries are set to null because DrawTechnologyGroups
    /// creates a column only where it finds null.
    /// </summary>
    public void CleanUpExistingObjects(IReadOnlyList<int> visibleGroups)
    {
        for (var group = 0; group < technologyGroupViews.Length; group++)
        {
            if (technologyGroupViews[group] is not { } view || visibleGroups.Contains(group))
                continue;
            view.DestroyGroup();
            technologyGroupViews[group] = null;
            technologyConnectionsByGroup[group]?.ForEach(connections => connections.CleanUp());
            technologyConnectionsByGroup[group] = null;
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The pool is still null if this object is destroyed before injection.
        pool?.ClearPool();
    }

    [Inject]
    private void Initialize(TechTreeTechnologyClickedSignal clicked, TechTreeScrolledToTechnologySignal scrolledTo)
    {
        Subscribe(clicked, HighlightTechnology);
        Subscribe(scrolledTo, HighlightTechnology);
    }

    private void HighlightTechnology(ITechTreeTechnology technology)
    {
        // Compares ids, so a repeated report of the same technology leaves its lines in place.
        if (highlightedTechnology?.Id == technology.Id)
            return;
        highlightedConnections.CleanUp();
        if (viewModel.GetTechnologyHighlightedConnectionsById(technology.Id) is not { } highlighted)
            return;
        highlightedConnections.SetConnections(highlighted.Connections);
        highlightedTechnology = technology;
    }

    private void AddTechnologyGroup(int number)
    {
        // If the tree has no such group, the entry stays null and the next draw tries again.
        if (tree.GetTechTreeGroupAtIndex(number) is not { } group)
            return;
        var view = Container.Instantiate<TechTreeTechnologyGroupMediator>(groupTemplate, content);
        view.UpdateTechnologyGroup(group, TechTreeHelper.GetTechnologyGroupPositionX(number), 0);
        view.Node.SetActive(true);
        technologyGroupViews[number] = view;
        // GetAllTechnologyIDs yields technologies here, not ids. OfType drops the nulls that
        // AddConnections returns for technologies without lines.
        technologyConnectionsByGroup[number] =
            [.. group.GetAllTechnologyIDs().Select(AddConnections).OfType<TechTreeTechnologyConnectionsView>()];
    }

    private TechTreeTechnologyConnectionsView? AddConnections(ITechTreeTechnology technology)
    {
        // Connections are looked up first, so no node is taken from the pool for a technology that
        // has none.
        if (viewModel.GetTechnologyConnectionsById(technology.Id) is not { } connections
            || pool.GetObjectForType(ConnectionsContainer) is not { } node)
            return null;
        node.SetParent(connectionsLayer);
        node.SetActive(true);
        var view = node.Require<TechTreeTechnologyConnectionsView>();
        // Gives the view its pool before SetConnections asks it to show lines.
        view.Initialize(pool);
        view.SetConnections(connections);
        return view;
    }
}
