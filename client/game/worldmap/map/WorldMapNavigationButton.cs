/*
 * Opens the world map on a click and changes its image with the state of the tournament.
 * Initialize subscribes UpdateIcon to three signals, and UpdateIcon asks the tournament provider
 * anew each time instead of using what a signal carries.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A button that opens the world map. During a tournament, members of fellowships see a different icon.</summary>
public sealed class WorldMapNavigationButton : NavigationButton
{
    [Wired] private readonly Sprite defaultWorldMapIcon = null!, tournamentWorldmapIcon = null!;

    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void OnNavigationButtonClicked() => openGameState.Execute(GameStateId.WorldMap);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup.ContainsFlag(
        ButtonGroup.City | ButtonGroup.FellowshipAdventure | ButtonGroup.Spire | ButtonGroup.Visiting);

    /// <summary>
    /// UpdateIcon reads the tournament field, so the fields have to be injected before this method
    /// runs.
    /// </summary>
    [Inject]
    private void Initialize(
        TournamentEventEndedSignal tournamentEnded, SeasonalEventsUpdatedSignal eventsUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(tournamentEnded, UpdateIcon);
        Subscribe(eventsUpdated, UpdateIcon);
        Subscribe(guildChanged, UpdateIcon);
        // The signals only report later changes, so the first icon has to be set here.
        UpdateIcon();
    }

    private void UpdateIcon() => SetButtonImage(tournament.IsActive() ? tournamentWorldmapIcon : defaultWorldMapIcon);
}
