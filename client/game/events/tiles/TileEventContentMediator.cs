/*
 * Runs the tile event window, which requests the board during setup and holds back chest rewards
 * until they can be shown. ChestOpenedAndCollected fills the queue, and ShowNext takes out one
 * entry at a time. ShowNext is tried again whenever a new reward arrives, this window is back on
 * top or a scroll animation ends. The window also keeps the progress bar in step with the player's
 * resources.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>
/// The window of a tile event. Shows the rewards of opened chests one after another, but not while the board is scrolling.
/// </summary>
public sealed class TileEventContentMediator : ChestCollectingEventMediatorBase
{
    [Wired] private readonly Button closeButton = null!, openToolShopButton = null!;
    [Wired] private readonly FlyingBlimpTarget[] flyingBlimpTargets = [];

    [Inject] private readonly GetTileEventCommand getTileEvent = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly ITileEventViewDataProvider view = null!;

    private readonly Queue<OpenAndCollectEventRewardDialogParams> waiting = [];

    protected override void SetupUI()
    {
        base.SetupUI();
        // Old listeners go first, so that a second setup does not make one click run the handler
        // twice.
        closeButton.RemoveAllListeners();
        closeButton.Clicked += Close;
        openToolShopButton.RemoveAllListeners();
        openToolShopButton.Clicked += OpenToolShop;
        getTileEvent.Execute();
    }

    protected override void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup)
    {
        // A group without any rewards would only open an empty reward screen.
        if (chestGroup.OpenedChestRewards.Count == 0 && chestGroup.GrandPrizeRewards.Count == 0)
            return;
        waiting.Enqueue(new OpenAndCollectEventRewardDialogParams(chestConfig, chestGroup));
        ShowNext();
    }

    [Inject]
    private void Listen(
        DialogClosedSignal closed, TileEventScrollAnimationFinishedSignal scrollFinished, ResourcesUpdateSignal resourcesUpdated,
        TheaterEventGrandPrizeRewardDialogClosedSignal grandPrizeClosed)
    {
        Subscribe(closed, _ =>
        {
            // Reacts only when this window is on top again. The pattern also rejects null, so a
            // missing dialog and a missing parent do not count as a match.
            if (dialogs.CurrentOpenedDialog is not { } top || top != ParentMediator?.DialogData)
                return;
            foreach (var target in flyingBlimpTargets)
                target.ReInitialize();
            ShowNext();
        });
        Subscribe(scrollFinished, ShowNext);
        Subscribe(resourcesUpdated, _ =>
        {
            // Compares with the value that the bar already shows, so updates of other resources
            // start no animation.
            if (ProgressMediator.GetCurrentProgress() != ProgressMediator.ProgressBar.Progress)
                ProgressMediator.UpdateProgressAnimated();
        });

        // The next grand prize may require more progress, and so a longer bar.
        Subscribe(grandPrizeClosed, ProgressMediator.SetupProgress);
    }

    // Shows the next waiting reward, unless the board is scrolling or another window is open.
    private void ShowNext()
    {
        // The checks come before TryDequeue, so a reward that cannot be shown yet stays in the
        // queue for the next signal. If two chests arrive together, the second one waits until the
        // dialog of the first has closed.
        if (view.IsScrollAnimationPending || dialogs.CurrentOpenedDialog != ParentMediator?.DialogData
            || !waiting.TryDequeue(out var next))
        {
            return;
        }

        Opened = next;
        OpenRewardScreens();
    }

    private void OpenToolShop()
    {
        // Each event subtype has its own shop dialog. Without an active event or a mapped shop,
        // the click does nothing.
        if (CurrencyEvent.GetActiveEvent() is { SubType: var subType }
            && TileEventToolConstants.EventNameToShopDialogNameMapping.TryGetValue(subType, out var shop))
        {
            openDialog.Execute(shop);
        }
    }
}
