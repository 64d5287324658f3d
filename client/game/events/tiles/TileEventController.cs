/*
 * Turns the player's moves into backend requests and applies the answers to the board model.
 * Sending a request does not change the cells, which change only when an answer brings the whole
 * board, new columns or updated cells. UseTool raises the two pending flags of the view, and
 * EndToolUsage lowers them after the answer or when the move is taken back. Where an answer does
 * not fit the current board, the whole board is requested again.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The rewards of a cell, for the window that shows them.</summary>
/// <param name="ChestConfig">Null if the cell did not hold a chest.</param>
public sealed record TileEventRewardDialogParams(IReadOnlyList<IReward> Rewards, ChestConfig? ChestConfig);

/// <summary>Sends the player's actions to the server, and updates the board with the server's answers.</summary>
public sealed class TileEventController(
    IDefaultRewardVOConverter converter, IResourceModelDataProvider resources, ITileEventManipulator board,
    ITileEventDataProvider tiles, ITileEventViewDataProvider view, SetToolUsagePendingCommand setToolUsagePending,
    SetScrollAnimationPendingCommand setScrollPending, ICurrencyEventDataProvider currencyEvent, IChestsDataProvider chests,
    OpenDialogCommand openDialog, OpenChestAndCollectCommand openChestAndCollect,
    ChestOpenedAndCollectedSignal.Trigger chestOpenedAndCollected, ChestOpenedAndCollectedSignal chestCollected,
    TileEventFlyingBlimpResourceCollectedSignal.Trigger resourceCollected, TileEventRevealPowerUsedSignal.Trigger revealPowerUsed,
    PlayButtonSoundCommand playSound) : QuorController
{
    public const string TILE_EVENT_REVEAL_POWER_CHEST_ID = "tile_event_reveal_action";

    private static readonly ResourceSetId[] FlyingBlimpResourceSets = [
        ResourceSetId.EVENT_CURRENCY, ResourceSetId.TILE_EVENT_TOOLS];

    /// <summary>
    /// Holds chest ids by cell position, not asset names. CollectReward stores the id before it
    /// sends the request, because the answer names only the position and the board may have lost
    /// the reward by then.
    /// </summary>
    private readonly Dictionary<(int X, int Y), string> cellToChestAssetMapping = [];
    private readonly AnswerOrder moves = new();

    public void GetTileEvent() => MessageBus.SendBackendMessage(new RequestTileEventServiceGetTileEvent());

    public void UseTool(string toolId, int x, int y)
    {
        playSound.Execute(ButtonClickType.DIG);
        setToolUsagePending.Execute(true);
        var lastColumn = tiles.GetMaxColumn();
        // Predicts whether the move reaches the last column, while the board is still unchanged.
        // If the last column is 9, a tool dropped on column 8 counts when it clears a cell in
        // column 9. Without a selected tool, only the target's own column decides, because null ==
        // true is false.
        setScrollPending.Execute(
            x == lastColumn
            || view.CurrentTool?.GetAffectedCells(tiles.GetCellAt(x, y)).Any(cell => cell.PosX == lastColumn) == true);
        // Taking the move back must lower both flags, or the view would stay pending. The board is
        // then loaded again to match the server.
        SendOrTakeBack(new RequestTileEventServiceUseTool(toolId, x, y), () =>
        {
            EndToolUsage();
            GetTileEvent();
        });
    }

    public void CollectReward(ITileEventCell cell)
    {
        if (cell.Reward is ReceiveChestReward { ChestId: var chestId })
            cellToChestAssetMapping[(cell.PosX, cell.PosY)] = chestId;
        SendOrTakeBack(new RequestTileEventServiceCollectReward(cell.PosX, cell.PosY), GetTileEvent);
    }

    /// <summary>
    /// The reveal power is opened like a chest with a fixed id, and does nothing without an active
    /// event or a matching chest. Its completion comes back through the chestCollected
    /// subscription, which fires revealPowerUsed.
    /// </summary>
    public void UseRevealPower()
    {
        if (currencyEvent.GetActiveEvent() is { } active && chests.GetChest(TILE_EVENT_REVEAL_POWER_CHEST_ID) is { } power)
            openChestAndCollect.Execute(power, active);
    }

    protected override void Invalidate()
    {
        // Positions have a meaning only for one board. An old entry could give a cell of the next
        // board the wrong chest.
        cellToChestAssetMapping.Clear();
        moves.Reset();
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseTileEventServiceGetTileEvent>(OnGetTileEvent);
        Subscribe<ResponseTileEventServiceUpdateCells>(response =>
        {
            moves.Accept(response);
            board.UpdateCells(response.ResponseData);
        });
        Subscribe<ResponseTileEventServiceAddColumn>(OnAddColumns);
        Subscribe<ResponseTileEventServiceUseTool>(_ => EndToolUsage());
        Subscribe<ResponseTileEventServiceCollectReward>(OnCollectReward);
        // Automatically collected rewards take the same path as opened chests, but have no chest.
        // This is why the chestCollected handler below must accept null.
        Subscribe<ResponseTileEventServiceAutoCollectRewards>(
            response => chestOpenedAndCollected.Fire(null, new ChestRewardGroup(response.ResponseData, converter)));
        Subscribe<ResponseTileEventServiceUpdateRevealChargePositions>(OnUpdateRevealChargePositions);
        Subscribe(chestCollected, (chest, _) =>
        {
            if (chest?.Id == TILE_EVENT_REVEAL_POWER_CHEST_ID)
                revealPowerUsed.Fire();
        });
    }

    // If the player has changed the board since the request, the answer may be outdated. In this case, requests the board again.
    private void OnGetTileEvent(ResponseTileEventServiceGetTileEvent response)
    {
        if (moves.IsOvertaken(response))
            GetTileEvent();
        else
            board.SetCells(response.ResponseData);
    }

    // Ignores columns that the board already has. The server may have sent them earlier, together with the whole board.
    private void OnAddColumns(ResponseTileEventServiceAddColumn response)
    {
        // Only the first record is checked, so the records must start with the leftmost new
        // column. If the last column is 9, a first x of 9 is ignored, 10 is added, and 11 would
        // leave a gap and loads the whole board instead. A null or empty list does not match the
        // pattern and is ignored.
        if (response.ResponseData is not [var first, ..] || first.x <= tiles.GetMaxColumn())
            return;
        if (first.x == tiles.GetMaxColumn() + 1)
            board.AddColumns(response.ResponseData);
        else
            GetTileEvent();
    }

    private void EndToolUsage()
    {
        setScrollPending.Execute(false);
        setToolUsagePending.Execute(false);
    }

    private void OnCollectReward(ResponseTileEventServiceCollectReward response)
    {
        var (x, y) = (response.ResponseData.x, response.ResponseData.y);
        var rewards = converter.ConvertRewards(response.ResponseData.rewards);
        // A single reward that cannot fly brings the whole list into the dialog. A tool together
        // with a chest is therefore shown there, and no icon flies. An empty list passes the test,
        // so nothing happens.
        if (!rewards.TrueForAll(Flies))
        {
            var chest = cellToChestAssetMapping.TryGetValue((x, y), out var chestId) ? chests.GetChest(chestId) : null;
            openDialog.Execute(DialogConstants.TileEventReward, new TileEventRewardDialogParams(rewards, chest));
            return;
        }

        foreach (var reward in rewards.OfType<ReceiveResourceReward>())
            resourceCollected.Fire(new TileBoardFlyingBlimpData(x, y, reward.Resource.Type));
    }

    private bool Flies(IReward reward) => reward is ReceiveResourceReward { Resource.Type: var type }
        && FlyingBlimpResourceSets.Any(set => resources.IsResourceInResourceSet(type, set));

    private void OnUpdateRevealChargePositions(ResponseTileEventServiceUpdateRevealChargePositions response)
    {
        // Without a counter to fly to, an icon would have no target, so the positions are ignored
        // for events that map no reveal charge target.
        if (currencyEvent.GetActiveEvent() is not { SubType: var subType }
            || !TileEventToolConstants.ResourceToFlyingTargetMapping.TryGetValue(subType, out var targets)
            || !targets.ContainsKey(ResourceType.TILE_EVENT_REVEAL_CHARGE))
        {
            return;
        }

        foreach (var position in response.ResponseData ?? [])
            resourceCollected.Fire(new TileBoardFlyingBlimpData(position.x, position.y, ResourceType.TILE_EVENT_REVEAL_CHARGE));
    }
}
