/*
 * Connects one board cell to its view, to taps and to signals. Setup must run first, since it
 * stores the position by which the cell is looked up and by which signals are filtered. A tap
 * blocks the cell and sends the collect command; the next update that contains this position
 * unblocks it and refreshes the view. Changes of the selected tool refresh only the pictures and
 * overlays.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>
/// A cell of the board. A tap collects the cell's reward. Further taps do nothing until the server has updated the cell.
/// </summary>
public sealed class TileEventCellMediator : SceneObjectWithSignalSubscriber, IPointerClickHandler
{
    [Wired] private readonly TileEventCellView cellView = null!;
    [Wired] private readonly BlockingSpinner blocker = null!;
    [Wired] private readonly Template flyingBlimpTemplate = null!;
    [Wired] private readonly Animator clearingEffect = null!;

    [Inject] private readonly ClaimTileEventRewardCommand collectReward = null!;
    [Inject] private readonly UIFlyingBlimpCommand flyIcon = null!;
    [Inject] private readonly ITileEventTileConfigurationFactory configurations = null!;
    [Inject] private readonly ITileEventDataProvider tiles = null!;
    [Inject] private readonly ITileEventSpriteResolver sprites = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    /// <summary>
    /// Stays valid while the board scrolls, because columns keep their numbers.
    /// </summary>
    private (int X, int Y) position;
    /// <summary>
    /// A copy of the last state shown. The cell object is updated in place, so the object itself
    /// cannot tell what its state was before.
    /// </summary>
    private TileEventCellState currentCellState;
    private bool isBlocked;

    /// <summary>
    /// Looked up anew on each access. Null means that the board has no cell at this position, so
    /// callers must check it.
    /// </summary>
    private ITileEventCell? Cell => tiles.GetCellAt(position.X, position.Y);

    public void Setup(ITileEventCell cell)
    {
        position = (cell.PosX, cell.PosY);
        currentCellState = cell.State;
        // Must come before ShowWhatCanBeDone, because a blocked cell does not count as
        // collectable.
        Block(false);
        cellView.Setup(cell, configurations.GetTileSpriteConfiguration(cell));
        ShowWhatCanBeDone(cell);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Cell is not { } cell || !IsCollectable(cell))
            return;
        // Blocks before sending, so that an update arriving during Execute is not overwritten by a
        // late block.
        Block(true);
        collectReward.Execute(cell);
    }

    [Inject]
    private void Listen(
        TileEventCellsUpdatedSignal updated, TileEventFlyingBlimpResourceCollectedSignal collected,
        TileEventToolSelectionChangedSignal toolChanged)
    {
        Subscribe(updated, OnTileEventCellsUpdated);
        Subscribe(collected, OnTileEventFlyingBlimpResourceCollected);
        Subscribe(toolChanged, () =>
        {
            if (Cell is { } cell)
                cellView.UpdateView(configurations.GetTileSpriteConfiguration(cell));
        });
    }

    private bool IsCollectable(ITileEventCell cell) =>
        cell is { IsActive: true, State: TileEventCellState.CLEAR, Reward: not null } && !isBlocked;

    private void OnTileEventCellsUpdated(IReadOnlyDictionary<(int X, int Y), ITileEventCell> cells)
    {
        if (!cells.TryGetValue(position, out var cell))
            return;
        // The effect plays only on the change to CLEAR, for example from CLEARABLE. An update of a
        // cell that was already clear, such as one that removes its reward, does not trigger it.
        // The stored state is therefore replaced only after this test.
        if (cell.State == TileEventCellState.CLEAR && currentCellState != TileEventCellState.CLEAR)
            clearingEffect.SetTrigger("Clear");
        currentCellState = cell.State;
        Block(false);
        cellView.UpdateView(configurations.GetTileSpriteConfiguration(cell));
        cellView.SetRevealedIndicator(cell, isAnimated: true);
        ShowWhatCanBeDone(cell);
    }

    private void OnTileEventFlyingBlimpResourceCollected(TileBoardFlyingBlimpData data)
    {
        // The signal reaches all cells, so each one ignores data for other positions. A missing
        // event or mapping ends quietly, whereas a resource type without a target is logged below.
        if (position != (data.X, data.Y) || Cell is null || currencyEvent.GetActiveEvent() is not { SubType: var subType }
            || !TileEventToolConstants.ResourceToFlyingTargetMapping.TryGetValue(subType, out var targets))
        {
            return;
        }

        if (targets.TryGetValue(data.ResourceType, out var target))
        {
            flyIcon.Execute(new UIFlyingBlimpParameter(flyingBlimpTemplate, Node)
            {
                IconSprite = sprites.GetResourceSprite(data.ResourceType),
                Target = target,
            });
        }
        else
        {
            ErrorTracking.Log($"NoFlyingBlimpMappingFound No target mapping found for {data.ResourceType}");
        }
    }

    private void ShowWhatCanBeDone(ITileEventCell cell)
    {
        var isCollectable = IsCollectable(cell);
        // A collectable cell gets no tooltip, which would catch the tap meant to collect the
        // reward.
        cellView.SetRewardTooltip(isCollectable ? null : cell.Reward);
        cellView.EnableRewardAnimation(isCollectable);
    }

    private void Block(bool isBlocked)
    {
        this.isBlocked = isBlocked;
        if (isBlocked)
            blocker.Show();
        else
            blocker.Hide();
    }
}
