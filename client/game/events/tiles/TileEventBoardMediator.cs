/*
 * Keeps the children of tileContainer in board order, column by column from the left and from top
 * to bottom within each column. When the cells are set, the whole board is rebuilt; when columns
 * are added, new views are appended on the right, the board scrolls, and the views on the left are
 * then removed. Both paths use AddColumns and DestroyCells, which rely on that order.
 */
namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Creates a view for each cell of the board, and scrolls the board when new columns are added.</summary>
public sealed class TileEventBoardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template tileTemplate = null!;
    [Wired] private readonly Node tileContainer = null!;
    [Wired] private readonly TileEventViewScroller boardScroller = null!;
    [Wired] private readonly TileEventAutoCollectMediator tileEventAutoCollectMediator = null!;

    [Inject] private readonly ITileEventDataProvider tiles = null!;
    [Inject] private readonly ITileEventViewDataProvider view = null!;
    [Inject] private readonly ICoroutineService coroutines = null!;
    [Inject] private readonly SetScrollAnimationPendingCommand setScrollPending = null!;

    private Routine? showing;

    protected override void OnDestroy()
    {
        // The routine runs on a shared service, so it is stopped here before it can touch the
        // destroyed board. The service is null if injection has not happened.
        coroutines?.StopCoroutine(showing);
        base.OnDestroy();
    }

    [Inject]
    private void Listen(TileEventCellsSetSignal cellsSet, TileEventCellColumnAddedSignal columnAdded)
    {
        Subscribe(cellsSet, OnTileEventCellsSet);
        Subscribe(columnAdded, OnColumnsAdded);
    }

    private void OnTileEventCellsSet()
    {
        boardScroller.Cancel();
        if (view.IsScrollAnimationPending && !view.IsToolUsagePending)
            setScrollPending.Execute(false);
        DestroyCells(tileContainer.Children.Count);
        tileContainer.SetActive(false);
        AddColumns(tiles.GetMinColumn(), tiles.GetMaxColumn());
        // Stops an earlier ShowBoard, which could otherwise show the rebuilt board too early.
        coroutines.StopCoroutine(showing);
        showing = coroutines.StartCoroutine(ShowBoard());
    }

    // Shows the board one frame later, when the layout has placed all cells.
    private IEnumerator ShowBoard()
    {
        yield return null;
        tileContainer.SetActive(true);
        showing = null;
    }

    private void OnColumnsAdded(int count, IReadOnlyList<ITileEventCell> removedCells)
    {
        boardScroller.Finish();
        // The data already contains the new columns: with maximum 12 and count 2, columns 11 and
        // 12 are added. Appending them leaves the indices of the removed cells' views unchanged
        // for the next call.
        AddColumns(tiles.GetMaxColumn() - count + 1, tiles.GetMaxColumn());
        tileEventAutoCollectMediator.ShowRemovedRewardBlimps(removedCells);
        setScrollPending.Execute(true);
        boardScroller.ScrollToRight(() =>
        {
            // Two columns of height 5 remove the first 10 views. The position is reset in the same
            // step, since the remaining views move up in the child order.
            DestroyCells(count * tiles.GetColumnHeight());
            boardScroller.ResetPosition();
            setScrollPending.Execute(false);
        });
    }

    private void AddColumns(int first, int last)
    {
        for (var x = first; x <= last; x++)
        {
            // The first row without a cell ends the column.
            for (var y = 0; tiles.GetCellAt(x, y) is { } cell; y++)
                Container.Instantiate<TileEventCellMediator>(tileTemplate, tileContainer).Setup(cell);
        }
    }

    // Destroys the views immediately, because cells are found by their index among the children.
    private void DestroyCells(int count)
    {
        for (; count > 0 && tileContainer.Children.Count > 0; count--)
            tileContainer.Children[0].DestroyNow();
    }
}
