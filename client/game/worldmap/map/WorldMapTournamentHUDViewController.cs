/*
 * Creates the tournament HUD when the map is initialized during a tournament, then hides or shows
 * it as the player visits and leaves provinces. hudMediator is null before the HUD is created and
 * after the tournament has ended, and SetShown does nothing then.
 */
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows the fellowship's progress in the tournament while a tournament is running.</summary>
public sealed class WorldMapTournamentHUDViewController : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template hudTemplate = null!;
    [Wired] private readonly Node hudParent = null!;

    [Inject] private readonly ITournamentDataProvider tournament = null!;

    private TournamentStatusHUDMediator? hudMediator;

    [Inject]
    private void Initialize(
        WorldMapInitializedSignal initialized, VisitProvinceSignal provinceVisited, LeaveProvinceSignal provinceLeft,
        TournamentEventEndedSignal tournamentEnded)
    {
        Subscribe(initialized, OnInitialized);
        Subscribe(provinceVisited, province =>
        {
            // Visiting a tournament province leaves the HUD as it is.
            if (province.Group != ProvinceGroup.TOURNAMENTS)
                SetShown(false);
        });
        Subscribe(provinceLeft, _ => SetShown(tournament.IsActive()));
        Subscribe(tournamentEnded, () =>
        {
            hudMediator?.Node.Destroy();
            // Without this, the ??= in OnInitialized would keep the destroyed HUD for the next
            // tournament.
            hudMediator = null;
        });
    }

    private void OnInitialized()
    {
        // Comes before the early return, so that an existing HUD is hidden if no tournament is
        // active.
        SetShown(tournament.IsActive());
        if (!tournament.IsActive())
            return;
        hudMediator ??= Container.Instantiate<TournamentStatusHUDMediator>(hudTemplate, hudParent);
        hudMediator.UpdateUI();
    }

    private void SetShown(bool isShown) => hudMediator?.Node.SetActive(isShown);
}
