/*
 * Decides when the rating popup appears and what each answer leads to. A collected quest sets a
 * flag if the model allows the popup, and the popup is queued once all dialogs are closed. The
 * popup then reports its opening and the answer through commands. Every answer is tracked, and it
 * either marks the game as rated or sets a reminder date.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Services.Support;

namespace Tessary.Client.Game.Services.Rating;

/// <summary>Asks the player to rate the game after a finished quest, once all windows are closed.</summary>
public sealed class RatingController(
    IRatingModelDataProvider model, IRatingModelSetter setter, IMobileStoreUrlHandler store, IMarketModelDataProvider markets,
    IDialogModelDataProvider dialogs, OpenDialogAsQueuedCommand openQueued, SupportViewShowCommand showSupport,
    TrackRatingScreenCommand track) : QuorController
{
    private const int WAIT_DAYS_MEDIUM = 28, WAIT_DAYS_SHORT = 3;

    /// <summary>
    /// The first flag carries the decision from the collected quest to the moment when all dialogs
    /// are closed. The second is true from the popup's opening until one of its answers arrives.
    /// </summary>
    private bool shouldOpenRatingPopup, isUnanswered;

    public void LogAppRatingOpened()
    {
        isUnanswered = true;
        track.Execute("RatingOpenedPopup");
    }

    public void ShowRating()
    {
        // Cleared first in each answer, so that a close signal arriving later does not set the
        // default reminder.
        isUnanswered = false;
        track.Execute("RatingOpenStorePressed");
        store.ShowRating();
        // Set as soon as the store call returns. Whether the player really left a rating is not
        // checked here.
        setter.SetHasRated(true);
    }

    public void RemindMeLater() => Postpone("RatingPressedRemindMeLater", WAIT_DAYS_SHORT);

    public void Dismiss() => Postpone("RatingClosedPopup", WAIT_DAYS_MEDIUM);

    public void OpenDiscord()
    {
        // Counts as an answer, so the popup stays away for 28 days although the player has not
        // rated.
        Postpone("RatingOpenedDiscord", WAIT_DAYS_MEDIUM);
        WebviewUtil.OpenUrlExternal(markets.GetSelectedMarket().DiscordUri);
    }

    public void OpenSupport()
    {
        Postpone("RatingOpenedSupport", WAIT_DAYS_MEDIUM);
        showSupport.Execute();
    }

    protected override void Invalidate() => shouldOpenRatingPopup = false;

    [Inject]
    private void Listen(QuestCollectedSignal questCollected, AfterAllDialogClosedSignal allClosed, DialogClosedSignal closed)
    {
        Subscribe(closed, OnDialogClosed);
        Subscribe(questCollected, OpenRatingPopup);
        Subscribe(allClosed, OnAfterAllDialogsClosed);
    }

    private void OpenRatingPopup(IQuest quest)
    {
        // A tutorial quest leaves the flag as it is, while any other quest overwrites it with the
        // model's current answer.
        if (!quest.IsTutorial)
            shouldOpenRatingPopup = model.ShouldOpenRatingPopup();
    }

    // Escape or a click outside closes the rating popup without an answer. In this case, the game asks again later.
    private void OnDialogClosed(OpenedDialogData closed)
    {
        // The popup closes itself before it executes the command of a button. If this runs in
        // between, the 28 days are only provisional: "remind me later" then overwrites them with
        // 3.
        if (isUnanswered && closed.Dialog == DialogConstants.RatingPopup)
            setter.SetReminder(WAIT_DAYS_MEDIUM);
    }

    private void OnAfterAllDialogsClosed()
    {
        if (!shouldOpenRatingPopup)
            return;
        // Reset before queuing, because closing the rating popup can itself lead to this signal
        // again.
        shouldOpenRatingPopup = false;
        // The condition holds only while no dialog is open, as another one may have opened in the
        // meantime.
        openQueued.Execute(DialogConstants.RatingPopup, DialogConstants.RatingPopupContent, () => !dialogs.HasOpenDialogs);
    }

    private void Postpone(string action, int days)
    {
        isUnanswered = false;
        track.Execute(action);
        setter.SetReminder(days);
    }
}
