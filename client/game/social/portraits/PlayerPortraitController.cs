using Tessary.Client.Core.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Social.Portraits;

/// <summary>Follows which portraits the player has won, and shows new ones.</summary>
public sealed class PlayerPortraitController(
    IPortraitModelSetter portraits, IStartupModelDataProvider startup, OpenDialogAsQueuedCommand openDialogAsQueued)
    : QuorController
{
    private List<string>? waitingIds;

    protected override void SubscribeToBus()
    {
        Subscribe<ResponsePlayerProfileServiceGetAllUnlockedAvatars>(reply =>
        {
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
    private void Listen(CityStartupProcessedSignal startupProcessed, NewPortraitsUnlockedSignal unlocked)
    {
        Subscribe(startupProcessed, () =>
        {
            if (waitingIds is not null)
                portraits.SetInitialUnlockedPortraitIds(waitingIds);
            waitingIds = null;
        });
        Subscribe(unlocked, added =>
        {
            if (added.Count > 0)
                openDialogAsQueued.Execute(DialogConstants.RewardScreen, new PortraitRewardScreenInfo(added));
        });
    }
}
