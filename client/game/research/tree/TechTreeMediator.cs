/*
 * Builds the tech tree once the model is ready and then redraws it in steps as the view moves.
 * SetUp sizes the content and fires the signal on which the tree is scrolled to its first
 * position. After that, OnUpdate passes the same column indices to the technologies and to the
 * chapter markers.
 */
namespace Tessary.Client.Game.Research.Tree;

/// <summary>Shows the tech tree. While the player scrolls, only the columns near the visible area are kept.</summary>
public sealed class TechTreeMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TechTreeContentMediator contentMediator = null!;
    [Wired] private readonly TechTreeSectionMediator sectionMediator = null!;
    [Wired] private readonly Node scrollViewContent = null!, scrollViewViewport = null!;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeViewModel viewModel = null!;
    [Inject] private readonly TechTreeScrollViewInitializedSignal.Trigger viewInitialized = null!;

    private bool isInitialized;
    /// <summary>
    /// The first field holds the tree's X coordinate at the middle of the view at the last redraw,
    /// not the content's own position.
    /// </summary>
    private float previousScrollViewContentPositionX = -1, viewportWidth;

    protected override void OnUpdate()
    {
        if (!isInitialized)
            return;
        // The game's window may have been resized since the last frame.
        if (scrollViewViewport.Size.X != viewportWidth)
            PrepareScrollView();
        var center = viewportWidth / 2 + Math.Abs(scrollViewContent.AnchoredPosition.X);
        if (Math.Abs(center - previousScrollViewContentPositionX) <= viewportWidth / 2)
            return;
        previousScrollViewContentPositionX = center;
        // With a view 1000 wide at the left edge, the centre is 500 and columns 0 to 2 are drawn,
        // which covers X up to 1500. The next redraw comes once the centre passes 1000, when the
        // view reaches just that far.
        var visible = TechTreeHelper.DetermineVisibleTechnologyGroups(center, 2 * viewportWidth, tree.GetNumberOfGroups());
        contentMediator.DrawTechnologyGroups(visible);
        sectionMediator.PrepareSections(visible);
    }

    [Inject]
    private void Initialize(TechTreeModelInitializedSignal modelInitialized) => Subscribe(modelInitialized, SetUp);

    private void SetUp()
    {
        if (isInitialized)
            return;
        viewModel.PrepareViewData();
        var groups = tree.GetNumberOfGroups();
        contentMediator.Setup(new TechTreeTechnologyGroupMediator?[groups], new List<TechTreeTechnologyConnectionsView>[groups]);
        contentMediator.Node.SetParent(scrollViewContent);
        PrepareScrollView();
        isInitialized = true;
        viewInitialized.Fire();
    }

    private void PrepareScrollView()
    {
        Layout.RebuildNow(scrollViewViewport);
        viewportWidth = scrollViewViewport.Size.X;
        // This value makes OnUpdate redraw after a resize, however little the view has moved.
        previousScrollViewContentPositionX = float.MinValue;
        contentMediator.UpdateSize(viewportWidth / 2);
        scrollViewContent.SetSize(Axis.Horizontal, contentMediator.GetContentWidth());
    }
}
