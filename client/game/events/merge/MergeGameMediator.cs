/*
 * Turns signals from the board and the order slots into one current MergeGameState and starts the
 * commands for orders. Injection calls both Listen methods, which reset the view model and
 * subscribe; Setup then moves the state to Idle and sets up the board. Completing an order runs
 * through MergeGameAnimator, whose events lock the board, send the request and unlock the board
 * again, while declining and skipping go straight to their commands.
 */
namespace Tessary.Client.Game.Events.Merge;

/// <summary>
/// Keeps track of what happens in the merge game, so that the player cannot complete an order during another action.
/// </summary>
public sealed class MergeGameMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly CanvasGroup boardCanvasGroup = null!;
    [Wired] private readonly MergeBoardMediator mergeBoardMediator = null!;
    [Wired] private readonly MergeGameAnimator animator = null!;

    [Inject] private readonly IMergeGameViewModelDataProvider viewModel = null!;
    [Inject] private readonly IMergeGameViewModelDataManipulator manipulator = null!;
    [Inject] private readonly RequestCompleteOrderCommand completeOrder = null!;
    [Inject] private readonly RequestDeclineOrderCommand declineOrder = null!;
    [Inject] private readonly RequestInstantSkipOrderCommand skipOrder = null!;

    public bool IsAnimating => animator.IsAnimating;

    public void Setup()
    {
        ChangeState(MergeGameState.Idle);
        mergeBoardMediator.Setup();
    }

    public void SetGameInteractable(bool isInteractable) => boardCanvasGroup.BlocksRaycasts = isInteractable;

    protected override void OnDestroy()
    {
        // The object can be destroyed before injection has filled the field, hence the null check.
        manipulator?.Invalidate();
        base.OnDestroy();
    }

    private void ChangeState(MergeGameState state)
    {
        // SetGameState fires its signal even for an unchanged state, so this comparison spares the
        // listeners repeated Idle messages.
        if (viewModel.GetCurrentState() != state)
            manipulator.SetGameState(state);
    }

    [Inject]
    private void Listen(
        MergeBoardCellStartedDragSignal startedDrag, MergeBoardCellsPlaceholderAddedSignal placeholderAdded,
        MergeBoardSupplyChestRequestSentSignal supplyChestRequested, MergeBoardCellsInitializedSignal initialized,
        MergeBoardCellsUpdatedSignal updated, MergeBoardCellReturnSignal returned, MergeBoardOrdersUpdatedSignal ordersUpdated,
        MergeBoardSupplyChestWasReceivedSignal supplyChestReceived)
    {
        // Resets the state to Uninitialized, so that the switch to Idle in Setup is a real change
        // and gets signalled.
        manipulator.Invalidate();
        animator.FulfillOrderStarts += () => SetGameInteractable(false);
        animator.FulfillOrderRequested += completeOrder.Execute;
        animator.FulfillOrderEnds += () => SetGameInteractable(true);
        Subscribe(startedDrag, _ => ChangeState(MergeGameState.Dragging));
        Subscribe(placeholderAdded, _ => ChangeState(MergeGameState.Generators));
        Subscribe(supplyChestRequested, () => ChangeState(MergeGameState.WaitForSupplyChest));
        // News about the board or the orders ends whichever action was under way, so these signals
        // all lead back to Idle.
        Subscribe(initialized, _ => ChangeState(MergeGameState.Idle));
        Subscribe(updated, _ => ChangeState(MergeGameState.Idle));
        Subscribe(returned, _ => ChangeState(MergeGameState.Idle));
        Subscribe(ordersUpdated, () => ChangeState(MergeGameState.Idle));
        Subscribe(supplyChestReceived, (_, _) => ChangeState(MergeGameState.Idle));
    }

    [Inject]
    private void Listen(
        MergeGameCompleteOrderSignal completed, MergeGameDeclineOrderSignal declined, MergeGameSkipOrderTimerSignal skipped)
    {
        Subscribe(completed, chestId =>
        {
            // Both checks are needed: an order update can set the state back to Idle while the
            // animator still waits for the reward window to close.
            if (viewModel.GetCurrentState() != MergeGameState.Idle || IsAnimating)
                return;
            ChangeState(MergeGameState.CompletingOrders);
            animator.AnimateFulfillOrder(chestId);
        });
        Subscribe(declined, chestId =>
        {
            // Stored before the command runs, so that the action is in place when the answer is
            // handled.
            manipulator.SetGameAction(MergeGameAction.DeclineOrder);
            declineOrder.Execute(chestId);
        });
        Subscribe(skipped, slotId =>
        {
            manipulator.SetGameAction(MergeGameAction.SkipTimer);
            skipOrder.Execute(slotId);
        });
    }
}
