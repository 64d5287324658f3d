/*
 * Chooses which buttons a quest window shows and carries out their clicks. UpdateView stores the
 * quest on which the click handlers act, so it has to run before them. Collecting goes through the
 * storage handler: OnGreenButtonClicked gives it the reward's resources together with
 * RequestCollect, which queues the reward screen, executes the collect command and closes the
 * window.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>The buttons of a quest window, for example to finish, decline or exchange the quest.</summary>
public sealed class QuestInteractionsModule : AbstractQuestPopupContentModule
{
    [Wired] private readonly ButtonComponent greenButton = null!;
    /// <summary>
    /// Null in a window that has no such button, hence the null checks in UpdateView. The green
    /// button is required.
    /// </summary>
    [Wired] private readonly ButtonComponent? cancelButton, nextButton, watchAdButton;
    /// <summary>
    /// RequestCollect reads both. With both off, collecting neither queues a reward screen nor
    /// closes the window.
    /// </summary>
    [Wired] private readonly bool shouldOpenRewardScreenOnClick = true, shouldCloseScreenAfterCollect = true;

    [Inject] private readonly IStoragePopupHandler storage = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly CancelQuestCommand cancelQuest = null!;
    [Inject] private readonly CollectQuestCommand collectQuest = null!;
    [Inject] private readonly RequestNextQuestCommand requestNextQuest = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly OpenDialogAsQueuedCommand openDialogAsQueued = null!;
    [Inject] private readonly VideoAdShowVideoAdCommand showVideoAd = null!;
    [Inject] private readonly IQuestSpriteResolver sprites = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;

    private IQuest quest = null!;

    /// <summary>
    /// Whether the player can finish the quest. Quests that the client itself made cannot be finished, because the server does
    /// not know them.
    /// </summary>
    private bool CanBeFinished => quest is { IsAccomplished: true, IsFakeQuest: false };

    public override void UpdateView(IQuest quest)
    {
        this.quest = quest;
        var isVideoAd = quest.Type == QuestTypes.VIDEO_AD;
        // An unaccomplished quest can offer declining only if it is not repeatable, and skipping
        // to the next only if it is, so these two buttons never appear together. Both are hidden
        // once the quest is accomplished.
        cancelButton?.Node.SetActive(quest is { IsAbortable: true, IsRepeatable: false, IsAccomplished: false });
        nextButton?.Node.SetActive(quest is { IsRepeatable: true, IsAccomplished: false });
        watchAdButton?.Node.SetActive(isVideoAd);
        greenButton.Node.SetActive(!isVideoAd);
        // Reverts the deactivation in OnGreenButtonClicked, so the button works again when the
        // window moves on to another quest.
        greenButton.SetButtonActive(true);
        greenButton.SetText(this._(CanBeFinished ? "Finish" : "Ok"));
    }

    [Callable]
    public void OnGreenButtonClicked()
    {
        // The button reads "Ok" in this case, and a click on it just closes the window.
        if (!CanBeFinished)
        {
            ContainerMediator.Close();
            return;
        }

        // Deactivated before the storage handler takes over, so the button is not active while
        // that is pending. The last callback activates it again.
        greenButton.SetButtonActive(false);
        storage.Collect(
            new ResourceCollection(ContainerMediator.Rewards.Resources), RequestCollect, () => greenButton.SetButtonActive(true));
    }

    [Callable]
    public void CancelQuest() => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam.Create(
                this._("Decline Quest"), this._("Do you really want to decline the quest? This cannot be reversed."))
            .SetOnConfirm(this._("Yes"), () =>
            {
                cancelQuest.Execute(quest.Id);
                ContainerMediator.Close();
            })
            .SetOnCancel(this._("No"), null));

    [Callable]
    public void RequestNextQuest() => requestNextQuest.Execute(quest);

    [Callable]
    public void WatchAd()
    {
        showVideoAd.Execute(new DefaultVideoAdContext(VideoAdFeature.CityIncident));
        ContainerMediator.Close();
    }

    /// <summary>
    /// Affects only the list given to the reward screen; the collect command gets the quest itself.
    /// If a reward of 100 has a capped additional amount of 40, the screen receives 40. Other kinds
    /// of reward pass through unchanged.
    /// </summary>
    private IReward CapToStorage(IReward reward) => reward is ReceiveResourceReward { Resource: var resource }
        ? new ReceiveResourceReward(resource with { Value = resources.GetCappedAdditionalAmount(resource.Type, resource.Value) })
        : reward;

    private void RequestCollect()
    {
        // Holds on to the quest, so that the reward screen and the command get the same one even
        // if a call in between leads to UpdateView.
        var collected = quest;
        if (shouldOpenRewardScreenOnClick)
        {
            // Built before the collect command runs, so the amounts are capped against the stock
            // the player has before collecting.
            openDialogAsQueued.Execute(DialogConstants.RewardScreen, new QuestRewardScreenInfo(
                collected, sprites.GetQuestGiverPortrait(collected),
                questGivers.GetQuestGiver(collected.QuestGiverId)?.Name, [.. collected.GetRewards().Select(CapToStorage)]));
        }

        collectQuest.Execute(collected);
        if (shouldCloseScreenAfterCollect)
            ContainerMediator.Close();
    }
}
