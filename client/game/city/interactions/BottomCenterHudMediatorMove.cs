/*
 * Shows the button only while the move mode is active and the selected entity is an expansion.
 * Signals for the mode and the selection trigger `UpdateView`, which ignores their arguments and
 * reads the shared action state again. A click opens the dialog for the plot that is selected at
 * that moment.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>Shows a button for buying the land that the player has tapped.</summary>
public sealed class BottomCenterHudMediatorMove : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node buttonBuyExpansion = null!;

    private ICityActionStateDataProvider actionState = null!;
    private OpenDialogCommand openDialog = null!;

    private ICityEntity? SelectedPlot =>
        actionState.CurrentState == CityActionState.MOVE_ENTITY &&
        actionState.SelectedEntity is { } entity && entity.IsExpansion()
            ? entity
            : null;

    [Inject]
    private void Initialize(
        ICityActionStateDataProvider state, OpenDialogCommand open, CityModeUpdatedSignal modeUpdated,
        CityEntitySelectedSignal selected, CityEntityDeselectedSignal deselected)
    {
        // Must be set before `UpdateView`, which reads it through `SelectedPlot`.
        actionState = state;
        openDialog = open;
        Subscribe(modeUpdated, _ => UpdateView());
        Subscribe(selected, _ => UpdateView());
        Subscribe(deselected, _ => UpdateView());
        // Sets the button for the state that already exists, since no signal has arrived yet.
        UpdateView();
    }

    private void UpdateView() => buttonBuyExpansion.SetActive(SelectedPlot is not null);

    [Callable]
    private void OnBuyExpansionButtonClicked()
    {
        // Checks again and does nothing if no plot is selected any more.
        if (SelectedPlot is { } plot)
            openDialog.Execute(DialogConstants.BuildExpansion, plot.Position);
    }
}
