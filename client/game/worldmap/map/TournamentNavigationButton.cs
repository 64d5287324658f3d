/*
 * Opens the tournament window with the province overview as its content. Visibility needs both the
 * world map's button group and an active tournament, and is checked again when the tournament ends
 * or the player's guild changes.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A button that opens the list of tournament provinces. It is visible only during a tournament.</summary>
public sealed class TournamentNavigationButton : NavigationButton
{
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnNavigationButtonClicked() => openDialog.Execute(
        DialogConstants.TournamentEncounterWindow, contentToShow: DialogConstants.TournamentProvinceOverviewEncounterContent);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) =>
        buttonGroup.ContainsFlag(ButtonGroup.WorldMap) && tournament.IsActive();

    [Inject]
    private void Initialize(TournamentEventEndedSignal tournamentEnded, OwnGuildChangedSignal guildChanged)
    {
        // ShouldShowButton only reads the tournament's state and cannot notice a change, so these
        // signals ask for a new check.
        Subscribe(tournamentEnded, UpdateVisibility);
        Subscribe(guildChanged, UpdateVisibility);
    }
}
