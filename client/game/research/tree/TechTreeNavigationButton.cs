/*
 * Opens the tech tree's game state when clicked, and shows its button only in the city and world
 * map button groups.
 */
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeNavigationButton : NavigationButton
{
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void OnNavigationButtonClicked() => openGameState.Execute(GameStateId.TechTree);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup is ButtonGroup.City or ButtonGroup.WorldMap;
}
