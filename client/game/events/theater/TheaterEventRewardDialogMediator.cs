/*
 * Runs the reward window with its tabs for chest rewards and a grand prize, and reports by signals
 * how it was closed. Accepting the chest rewards either switches to the grand prize or closes the
 * window. Closing fires the general signal and then one of two others, depending on the current
 * tab. The end of the event sets the same isClosed flag, so a later call to Close does nothing.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>
/// Shows the rewards of a chest. If <c>isShowingEarnedGrandPrizeDirectly</c> is set, the window afterwards shows the grand prize,
/// if the player has won one.
/// </summary>
public sealed class TheaterEventRewardDialogMediator : AbstractWindowMediator
{
    [Wired] private readonly int chestRewardTabIndex, grandPrizeTabIndex = 1;
    [Wired] private readonly bool isShowingEarnedGrandPrizeDirectly = true;

    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrizes = null!;
    [Inject] private readonly TheaterEventRewardDialogClosedSignal.Trigger closed = null!;
    [Inject] private readonly TheaterEventGrandPrizeRewardDialogClosedSignal.Trigger grandPrizeClosed = null!;
    [Inject] private readonly TheaterEventChestRewardsDialogClosedSignal.Trigger chestRewardsClosed = null!;

    private bool isClosed;

    /// <summary>
    /// The window has to be opened with parameters of this type; the cast throws for any other.
    /// </summary>
    private OpenAndCollectEventRewardDialogParams Rewards => (OpenAndCollectEventRewardDialogParams)DialogData.DialogParams!;

    public override void Close()
    {
        if (isClosed)
            return;
        isClosed = true;
        base.Close();
        closed.Fire(Rewards.ChestRewardGroup);
        // TheaterEventContentMediator turns either signal into an animator trigger, so its
        // animation goes on differently after a grand prize than after chest rewards.
        if (CurrentTabIndex == grandPrizeTabIndex)
            grandPrizeClosed.Fire();
        else
            chestRewardsClosed.Fire();
    }

    protected override void SetupContentData(int index, AbstractContent content)
    {
        if (index == chestRewardTabIndex && content is OpenAndCollectCurrencyEventChestRewardContent chest)
        {
            chest.AcceptClicked += OnAcceptClicked;
            chest.SetData(Rewards);
        }
        else if (index == grandPrizeTabIndex && content is CurrencyEventGrandPrizeRewardContent prize)
        {
            // The index throws on an empty list, so this tab needs a chest with a grand prize,
            // which OnAcceptClicked checks before switching. Only the first prize is shown.
            prize.SetData(new OpenCurrencyEventGrandPrizeRewardParam(
                Rewards.ChestRewardGroup.GrandPrizeRewards[0], grandPrizes.GetCollectedGrandPrizeCount()));
        }
        else
        {
            ErrorTracking.Log("Unexpected content for event reward!");
        }
    }

    [Inject]
    private void Listen(CurrencyEventFinishedSignal finished) => Subscribe(finished, () =>
    {
        // Fires no signals, because they would continue the animations of the event, which is over.
        isClosed = true;
        base.Close();
    });

    private void OnAcceptClicked(OpenAndCollectCurrencyEventChestRewardContent content)
    {
        // Detaches at the first click, so that a second one can't switch tabs or close the window
        // again.
        content.AcceptClicked -= OnAcceptClicked;
        if (isShowingEarnedGrandPrizeDirectly && Rewards.ChestRewardGroup.GrandPrizeRewards.Count > 0)
            SwitchToTab(grandPrizeTabIndex, shouldAnimate: false);
        else
            Close();
    }
}
