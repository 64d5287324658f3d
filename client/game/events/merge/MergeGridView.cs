/*
 * Builds the board's background, one cell view per board coordinate, and tells other code where
 * each cell lies. Setup must run before GetPosition, which otherwise finds no cell and returns the
 * default vector. Each cell hands pointer events from its drop receiver on to the hovered and left
 * signals, and switches its own highlight on and off on the way.
 */
namespace Tessary.Client.Game.Events.Merge;

/// <summary>The cells on which the pieces lie.</summary>
public sealed class MergeGridView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly GridLayoutGroup grid = null!;
    [Wired] private readonly Template cellTemplate = null!;

    [Inject] private readonly IMergeBoardPositionDataProvider positions = null!;
    [Inject] private readonly MergeBoardCoordinateHoveredSignal.Trigger hovered = null!;
    [Inject] private readonly MergeBoardCoordinateLeftSignal.Trigger left = null!;

    private readonly Dictionary<MergeBoardCoordinate, MergeGridBackgroundCellView> cells = [];

    public void Setup(CellOrderConfig order)
    {
        // The nodes must be destroyed before the dictionary is cleared, because it holds the
        // references used to find them. This lets Setup run again with another order.
        foreach (var old in cells.Values)
            old.Node.Destroy();
        cells.Clear();
        grid.Columns = order.Width;
        grid.CellSize = grid.Node.Size / new Vector2(order.Width, order.Height);
        for (var i = 0; i < order.TotalCells; i++)
        {
            // Cells are numbered row by row. With a width of 7, index 9 gives X = 9 % 7 = 2 and Y
            // = 9 / 7 = 1.
            var coordinate = new MergeBoardCoordinate(i % order.Width, i / order.Width);
            var cell = Container.Instantiate<MergeGridBackgroundCellView>(cellTemplate, grid.Node);
            cell.Setup(coordinate, positions.GetPositionForCoordinate(coordinate.X, coordinate.Y), hovered.Fire, left.Fire);
            cells.Add(coordinate, cell);
        }

        // Lays out the grid immediately, because pieces may be placed on it before this frame's regular layout.
        Layout.RebuildNow(grid.Node);
    }

    /// <summary>The centre of the cell in world coordinates.</summary>
    public Vector2 GetPosition(int position) =>
        cells.TryGetValue(positions.GetCoordinateForPosition(position), out var cell) ? cell.Node.WorldRect.Center : default;
}

public sealed class MergeGridBackgroundCellView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly MergeCellDragDropReceiver receiver = null!;
    [Wired] private readonly Image dragHighlight = null!;
    [Wired] private readonly Image? image;
    [Wired] private readonly Sprite? even, odd;

    public void Setup(MergeBoardCoordinate coordinate, int positionId, Action<int> onEntered, Action<int> onExited)
    {
        // Colours the cells like a chessboard: (2, 1) has the sum 3 and gets the odd sprite, (1,
        // 1) the even one. A cell without an image skips this.
        image?.Sprite = (coordinate.X + coordinate.Y) % 2 == 0 ? even : odd;
        Node.Name = coordinate.ToString();
        Highlight(false);
        receiver.Setup(
            positionId,
            position =>
            {
                Highlight(true);
                onEntered(position);
            },
            position =>
            {
                Highlight(false);
                onExited(position);
            });
    }

    /// <summary>
    /// Each of these signals clears the highlight in every cell, whatever position it carries, so
    /// no highlight depends on the receiver reporting that the pointer left.
    /// </summary>
    [Inject]
    private void Listen(
        MergeBoardCellStartedDragSignal started, MergeBoardCellDroppedSignal dropped, MergeBoardCellReturnSignal returned)
    {
        Subscribe(started, _ => Highlight(false));
        Subscribe(dropped, _ => Highlight(false));
        Subscribe(returned, _ => Highlight(false));
    }

    private void Highlight(bool isOn) => dragHighlight.Node.SetActive(isOn);
}
