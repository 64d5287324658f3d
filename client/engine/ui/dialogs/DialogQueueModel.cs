using static Tessary.Client.Engine.Ui.Dialogs.DialogConstants;

namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogQueueModel
{
    bool HasDialogsInQueue { get; }

    /// <summary>Whether the city has loaded since the login. Until then, all requests wait.</summary>
    bool IsInitialized { get; }

    /// <summary>The window that the queue opened last, or null after <see cref="ClearCurrentOpenDialog"/>.</summary>
    OpenedDialogData? CurrentOpenDialog { get; }

    void Initialize();

    void Enqueue(DialogData request);

    /// <summary>
    /// Returns the request with the highest priority among those that may open now. Of several with the same priority, the
    /// oldest.
    /// </summary>
    DialogData? Peek();

    /// <summary>Removes the request that <see cref="Peek"/> returns, and returns it.</summary>
    DialogData? Dequeue();

    void SetCurrentOpenDialog(OpenedDialogData window);

    void ClearCurrentOpenDialog();

    /// <summary>Drops all waiting requests.</summary>
    void Clear();
}

/// <summary>The queue of requests to open a window. A request whose prerequisites are not met lets later requests pass.</summary>
public sealed class DialogQueueModel(DialogQueueIsFinishedSignal.Trigger finished, IEventIntroDialogProvider events)
    : InvalidatableModel, IDialogQueueModel
{
    private readonly List<DialogData> queue = [];
    private DialogBase?[] preferred = [];

    public bool HasDialogsInQueue => queue.Count > 0;

    public bool IsInitialized { get; private set; }

    public OpenedDialogData? CurrentOpenDialog { get; private set; }

    public void Initialize()
    {
        preferred =
        [
            CauldronTrophyGobletUsedPopup, CrmInterstitial, NewsWindow, events.EventIntro, SeasonPassEventIntro,
            TournamentEventIntro,
            RewardScreen, DiplomaRewardScreen, EventLeaguesRewardWindow, IntroductionPopupGift, RatingPopup, SpireEventIntro,
        ];
        IsInitialized = true;
    }

    public void Enqueue(DialogData request)
    {
        if (request.Dialog is null)
            ErrorTracking.RecordException("CantOpenNullDialog", $"Tried to open null dialog with: {request}");
        else if (!ShouldAllowOnlyOneQueuedDialog(request.Dialog) || !queue.Exists(other => other.Dialog == request.Dialog))
            queue.Add(request);
    }

    public DialogData? Peek() =>
        IsInitialized ? queue.OrderByDescending(PriorityOf).FirstOrDefault(request => request.ArePrerequisitesMet()) : null;

    public DialogData? Dequeue() => Peek() is { } request && queue.Remove(request) ? request : null;

    public void SetCurrentOpenDialog(OpenedDialogData window) => CurrentOpenDialog = window;

    public void ClearCurrentOpenDialog()
    {
        CurrentOpenDialog = null;
        finished.Fire();
    }

    public void Clear() => queue.Clear();

    public override void Invalidate()
    {
        IsInitialized = false;
        ClearCurrentOpenDialog();
        Clear();
    }

    private int PriorityOf(DialogData request) =>
        Array.IndexOf(preferred, request.Dialog) is >= 0 and var place ? preferred.Length - place : 0;
}
