/*
 * Turns player actions into server requests and writes the answers to the board model. Moves,
 * deletions and batched generator requests fire the wait signal before they are sent, and a board
 * message from the server fires the unblock signal. RequestTruth is the fallback for requests that
 * do not succeed: it loads the board and the resources again, so that the client follows the
 * server. Supply chests go through OpenChestCommand instead and come back as a chest signal.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Sends the player's moves to the server, which decides what happens on the board.</summary>
public sealed class MergeEventController(
    IMergeBoardModelDataManipulator manipulator, IMergeBoardModelDataProvider board, IChestsDataProvider chests,
    IRewardVOConverter converter, ICurrencyEventAssetProvider assets, OpenDialogCommand openDialog, OpenChestCommand openChest,
    MergeBoardWaitForBackendSignal.Trigger wait, MergeBoardBackendUnblockSignal.Trigger unblock,
    MergeBoardSupplyChestWasReceivedSignal.Trigger supplyChestReceived,
    MergeBoardSupplyChestRequestSentSignal.Trigger supplyChestRequested,
    MergeGameOrderNotCompletedSignal.Trigger orderNotCompleted) : QuorController
{
    private static readonly IBackendRequestSettings Settings = BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS;

    /// <summary>
    /// The supply chest being opened, or null. The chest signals are compared with its id, so
    /// chests opened for other reasons are ignored.
    /// </summary>
    private ChestConfig? currentSupplyChestConfig;
    private bool isOverviewRequested;

    /// <summary>
    /// Created on first use, because a field initializer cannot refer to an instance method such as
    /// RequestBatchedGenerators.
    /// </summary>
    private MergeGeneratorRequestBatcher Generators => field ??= new(CoroutineService, RequestBatchedGenerators);

    public void RequestOverview()
    {
        // Only one overview runs at a time. Further calls are dropped until an answer, GiveUp or
        // Invalidate resets the flag.
        if (isOverviewRequested)
            return;
        isOverviewRequested = true;
        SendForVerdict([new RequestMergeEventServiceGetOverview()], _ => isOverviewRequested = false, GiveUp, Settings);

        void GiveUp()
        {
            // There is no further fallback after a failed overview, so the model is restored
            // locally and the board is unblocked. Without the signal, a board locked by an earlier
            // wait would stay locked.
            isOverviewRequested = false;
            manipulator.Restore();
            unblock.Fire();
        }
    }

    public void RequestMoveCellFromTo(int fromPosition, int toPosition) =>
        Change(new RequestMergeEventServiceMove(fromPosition, toPosition));

    public void RequestDeleteMergeable(int position) => Change(new RequestMergeEventServiceDiscard(position));

    public void RequestPlaceholder(string chestId)
    {
        // The placeholder appears at once, while the chest id goes to the batcher. The wait signal
        // fires only when RequestBatchedGenerators sends the batch.
        manipulator.AddPlaceholderCell(board.GetNextPosition());
        Generators.Add(chestId);
    }

    public void RequestCompleteOrder(string chestId)
    {
        // Looked up before sending and captured by the callback, so the reward window does not
        // depend on the chest data at the time of the answer. A missing chest does not stop the
        // request; OnOrderCompleted records it.
        var chest = chests.GetChest(chestId);
        wait.Fire();
        Ask(
            new RequestMergeEventServiceCompleteOrder(chestId),
            response => OnOrderCompleted(response, chest),
            () =>
            {
                orderNotCompleted.Fire(chestId);
                RequestTruth();
            },
            Settings);
    }

    /// <summary>
    /// Declining and skipping use Send directly, so unlike Change they fire no wait signal.
    /// </summary>
    public void RequestDeclineOrder(string chestId) => Send(new RequestMergeEventServiceDiscardOrder(chestId));

    public void RequestSkipOrder(int slotId) => Send(new RequestMergeEventServiceInstantSkipOrderCooldown(slotId));

    public void RequestSupplyChest(string chestId)
    {
        currentSupplyChestConfig = chests.GetChest(chestId);
        // Must come before the wait signal: for an unknown chest no request follows, so nothing
        // would unblock the board.
        if (currentSupplyChestConfig is null)
            return;
        supplyChestRequested.Fire();
        wait.Fire();
        // The field must be set by now, because an answer with a different id is ignored and would
        // leave the board waiting.
        openChest.Execute(currentSupplyChestConfig);
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseMergeEventServiceInitializeBoard>(message =>
        {
            // An order whose waiting time has ended meanwhile asks for the board again at once.
            isOverviewRequested = false;
            manipulator.SetCells(message.ResponseData?.cells);
            manipulator.UpdateOrders(message.ResponseData?.orders);
            unblock.Fire();
        });
        // Leaves isOverviewRequested alone, so an overview that is still under way keeps blocking
        // a second one.
        Subscribe<ResponseMergeEventServiceUpdateBoard>(message =>
        {
            manipulator.UpdateCells(message.ResponseData?.cells);
            manipulator.UpdateOrders(message.ResponseData?.orders);
            unblock.Fire();
        });
    }

    protected override void Invalidate()
    {
        Generators.Clear();
        currentSupplyChestConfig = null;
        isOverviewRequested = false;
    }

    [Inject]
    private void Listen(ChestOpenedSignal opened, ChestNotOpenedSignal notOpened)
    {
        Subscribe(opened, OnChestWasOpened);
        Subscribe(notOpened, chest =>
        {
            if (currentSupplyChestConfig?.Id != chest.Id)
                return;
            currentSupplyChestConfig = null;
            // Also releases the board, because the overview ends in the unblock signal whether it
            // is answered or given up.
            RequestTruth();
        });
    }

    private void RequestBatchedGenerators(List<string> chestIds)
    {
        if (chestIds.Count == 0)
            ErrorTracking.RecordException("MergeEventGeneratorHasNoId", "No chestIds were provided");
        else
            Change(new RequestMergeEventServiceGenerate(chestIds));
    }

    /// <summary>Sends a request, and locks the board until the server answers.</summary>
    private void Change(ServerRequest request)
    {
        wait.Fire();
        Send(request);
    }

    private void Send(ServerRequest request) => SendOrTakeBack(request, RequestTruth, Settings);

    private void RequestTruth()
    {
        // Does nothing if an overview is already under way; the resources are requested in either
        // case.
        RequestOverview();
        MessageBus.SendBackendMessage(new RequestCityResourcesServiceGetResources());
    }

    private void OnOrderCompleted(ResponseMergeEventServiceCompleteOrder response, ChestConfig? chest)
    {
        if (chest is null)
            ErrorTracking.RecordException(
                "MergeOrderUnknown",
                $"Order chest {response.RequestId} was not found when receiving orders via {nameof(ResponseMergeEventServiceCompleteOrder)}.");
        else
            OpenRewardWindow(chest, converter.ConvertRewards(response.ResponseData));
    }

    private void OnChestWasOpened(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        if (currentSupplyChestConfig?.Id != chest.Id)
            return;
        // A generated piece opens no reward window. It reaches the board through the supply chest
        // signal below, which carries the rewards in either case.
        if (rewards.Count > 0 && !rewards.OfType<ReceiveGeneratedMergeable>().Any())
            OpenRewardWindow(chest, rewards);
        // Cleared before the signals fire, so that a subscriber which requests the next supply
        // chest at once does not have its entry wiped.
        currentSupplyChestConfig = null;
        supplyChestReceived.Fire(chest, rewards);
        unblock.Fire();
    }

    private void OpenRewardWindow(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        var mapping = assets.GetEventAssetMapping();
        if (mapping.TheaterEventRewardScreen is { } screen)
        {
            openDialog.Execute(
                screen, new OpenAndCollectEventRewardDialogParams(chest, new ChestRewardGroup(rewards, [])),
                mapping.TheaterEventRewardScreenContent);
            return;
        }

        // Tells the board that no reward window will open, because the event has ended.
        orderNotCompleted.Fire(chest.Id);
    }
}
