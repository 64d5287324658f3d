/*
 * Links the portrait messages of the server with the portrait model, the player's model and the
 * reward screen. The full list of unlocked portraits is stored silently, at once or when start-up
 * ends. Newly unlocked ones go to the model, whose signal comes back here and opens the reward
 * screen. A new research chapter opens that screen as well.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Stores which portraits the player has unlocked, and opens a window that shows new ones.</summary>
public sealed class PlayerPortraitController(
    IPortraitModelSetter portraits, IPortraitDataProvider provider, IStartupModelDataProvider startup,
    ITechTreeSectionDataProvider sections,
    IOwnPlayerModelSetters ownPlayerSetters, IOwnPlayerModelDataProvider ownPlayer, OpenDialogAsQueuedCommand openDialogAsQueued)
    : QuorController
{
    /// <summary>
    /// Ids that arrived during start-up; null when none are waiting.
    /// </summary>
    private List<string>? waitingIds;

    /// <summary>Changes the portrait immediately, and restores the old one if the server does not confirm the change.</summary>
    public void SetPlayerPortrait(IPortraitConfig portrait)
    {
        // Without a current portrait there is nothing to restore later, so no change is made or
        // sent.
        if (ownPlayer.PortraitId is not { } before)
            return;
        ownPlayerSetters.SetPortrait(portrait.Id);
        SendOrTakeBack(new RequestPlayerProfileServiceSetPortraitId(portrait.Id), () =>
        {
            // Restores only if this portrait is still the current one. If the player went from A
            // to B and then to C, a failure of B leaves C in place.
            if (ownPlayer.PortraitId == portrait.Id)
                ownPlayerSetters.SetPortrait(before);
        });
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponsePlayerProfileServiceGetAllUnlockedAvatars>(reply =>
        {
            // The model looks ids up at once and drops unknown ones, so ids that arrive before
            // start-up is processed have to wait.
            if (startup.IsStartupProcessed)
                portraits.SetInitialUnlockedPortraitIds(reply.ResponseData);
            else
                waitingIds = reply.ResponseData;
        });
        Subscribe<ResponsePlayerProfileServiceGetUnlockedAvatars>(reply =>
            portraits.UnlockNewPortraitsWithIds(reply.ResponseData));
    }

    protected override void Invalidate() => waitingIds = null;

    [Inject]
    private void Listen(
        CityStartupProcessedSignal startupProcessed, NewPortraitsUnlockedSignal unlocked,
        PlayerReachedNewTechtreeChapterSignal newChapter)
    {
        Subscribe(startupProcessed, () =>
        {
            if (waitingIds is not null)
                portraits.SetInitialUnlockedPortraitIds(waitingIds);
            // Cleared so that a later start-up does not apply the same ids again.
            waitingIds = null;
        });
        Subscribe(newChapter, reached =>
        {
            // Opens the screen only if the chapter is described, its section exists and it unlocks
            // at least one portrait for this player.
            if (reached is not null && sections.GetSectionByNumber(reached.Index) is { } section
                && provider.GetPortraitsUnlockedByResearchChapter(reached.Index) is { Count: > 0 } added)
                openDialogAsQueued.Execute(DialogConstants.RewardScreen, new NewTechTreeChapterRewardScreenInfo(added, section));
        });
        Subscribe(unlocked, added =>
        {
            // The model fires even when none of the received ids was known, and an empty reward
            // screen must not open.
            if (added.Count > 0)
                openDialogAsQueued.Execute(DialogConstants.RewardScreen, new PortraitRewardScreenInfo(added));
        });
    }
}
