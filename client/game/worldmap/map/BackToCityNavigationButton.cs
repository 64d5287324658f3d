/*
 * Offers the way back to the city from the world map, fellowship adventure, visiting and spire
 * button groups. In the tech tree it also depends on the previous game state: a player who came
 * from the world map does not get it.
 */
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class BackToCityNavigationButton : NavigationButton
{
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void OnNavigationButtonClicked() => openGameState.Execute(GameStateId.City);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) =>
        buttonGroup.ContainsFlag(
            ButtonGroup.WorldMap | ButtonGroup.FellowshipAdventure | ButtonGroup.Visiting | ButtonGroup.Spire)
        || (buttonGroup.ContainsFlag(ButtonGroup.TechTree) && gameState.PreviousGameStateId != GameStateId.WorldMap);
}
