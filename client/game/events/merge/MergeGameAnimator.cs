/*
 * Plays the sequence for a handed-in order as one routine and reports its steps through events.
 * MergeGameMediator starts it with AnimateFulfillOrder, blocks the board's input from
 * FulfillOrderStarts to FulfillOrderEnds, and runs the request command on FulfillOrderRequested.
 * The routine then polls a flag that the handlers in Listen clear, either when the reward screen
 * has closed or when the order was not completed.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>
/// Animates a completed order: the pieces fly to the customer, the reward is shown, and the next customer appears.
/// </summary>
public sealed class MergeGameAnimator : SceneObjectWithSignalSubscriber
{
    private const float PollTime = 0.25f;

    [Wired] private readonly MergeablesMediator mergeablesMediator = null!;
    [Wired] private readonly MergeGameOrderMediator orderMediator = null!;
    [Wired] private readonly Ease completeOrderEaseMode = Ease.InSine;
    [Wired] private readonly float completeOrderMoveDuration = 0.75f, completeOrderHideOrderDuration = 1;

    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;

    /// <summary>
    /// There is a single flag for all orders, so only one routine may run at a time.
    /// MergeGameMediator sees to that by checking IsAnimating.
    /// </summary>
    private bool waitingForOrderRewardDialogClosed;

    public event Action? FulfillOrderStarts;

    /// <summary>The argument is the id of the order's reward chest.</summary>
    public event Action<string>? FulfillOrderRequested;

    public event Action? FulfillOrderEnds;

    public bool IsAnimating { get; private set; }

    public void AnimateFulfillOrder(string chestId) => StartRoutine(AnimateFulfillOrderInternal(chestId));

    [Inject]
    private void Listen(DialogClosedSignal dialogClosed, MergeGameOrderNotCompletedSignal notCompleted)
    {
        Subscribe(dialogClosed, closed =>
        {
            if (closed.Dialog == assets.GetEventAssetMapping().TheaterEventRewardScreen)
                waitingForOrderRewardDialogClosed = false;
        });
        Subscribe(notCompleted, _ => waitingForOrderRewardDialogClosed = false);
    }

    private IEnumerator AnimateFulfillOrderInternal(string chestId)
    {
        IsAnimating = true;
        FulfillOrderStarts?.Invoke();
        var order = orderMediator.GetViewForOffer(chestId);
        if (order is null)
        {
            ErrorTracking.RecordException("MergeGameCantAnimateCompleteOrder", $"{chestId} has no associated view.");
        }
        else
        {
            foreach (var view in mergeablesMediator.GetViewsToCompleteOfferWith(chestId))
                view.AnimateToOrder(order.Node.WorldRect.Center, completeOrderMoveDuration, completeOrderEaseMode);
            // The pieces must land before the slot fades. With the durations set above, the
            // request follows after 0.75 + 1 = 1.75 seconds.
            yield return new WaitForSeconds(completeOrderMoveDuration);
            order.HideAnimated(completeOrderHideOrderDuration);
            yield return new WaitForSeconds(completeOrderHideOrderDuration);
        }

        // Set before the event is raised. Otherwise a failure reported during the call would be
        // overwritten, and the loop below would wait for a window that does not open.
        waitingForOrderRewardDialogClosed = true;
        FulfillOrderRequested?.Invoke(chestId);
        while (waitingForOrderRewardDialogClosed)
            yield return new WaitForSeconds(PollTime);
        // This is the same slot as before, which may hold its next order by now.
        order?.ShowAnimated();
        FulfillOrderEnds?.Invoke();
        IsAnimating = false;
    }
}
