/*
 * Connects the signals of the merge board with its views. Setup lays out the grid and then
 * requests the event's overview; the pieces are refreshed when the board's signals arrive. The
 * spinner is shown on the waiting signal and stays until the unblock signal.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Shows the board, and locks the board while the client waits for the server.</summary>
public sealed class MergeBoardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly BlockingSpinner blockingSpinner = null!;
    [Wired] private readonly MergeGridView gridView = null!;
    [Wired] private readonly MergeablesMediator mergeablesMediator = null!;

    [Inject] private readonly ICellOrderConfigDataProvider cellOrder = null!;
    [Inject] private readonly RequestMergeEventOverviewCommand requestOverview = null!;

    public void Setup()
    {
        // Without a layout the provider has already reported an error, and the overview is
        // requested all the same.
        if (cellOrder.GetCurrentConfig() is { } order)
            gridView.Setup(order);
        requestOverview.Execute();
    }

    [Inject]
    private void Listen(
        MergeBoardCellsInitializedSignal initialized, MergeBoardCellsUpdatedSignal updated,
        MergeBoardWaitForBackendSignal waiting,
        MergeBoardBackendUnblockSignal unblocked, SoftGameExceptionSignal refused)
    {
        Subscribe(initialized, mergeablesMediator.Refresh);
        Subscribe(updated, mergeablesMediator.Refresh);
        Subscribe(waiting, blockingSpinner.Show);
        Subscribe(unblocked, blockingSpinner.Hide);
        Subscribe(refused, exception =>
        {
            // Only this refusal makes the board load its state from the server again; other codes
            // are ignored here.
            if (exception.code == SoftGameExceptionCodes.LAST_TIER_TO_MERGE)
                requestOverview.Execute();
        });
    }
}
