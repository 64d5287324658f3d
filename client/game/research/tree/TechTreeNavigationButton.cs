using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeNavigationButton : NavigationButton
{
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void OnNavigationButtonClicked() => openGameState.Execute(GameStateId.TechTree);

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup is ButtonGroup.City or ButtonGroup.WorldMap;

    [Inject]
    private void Initialize(VisitProvinceSignal visitProvince) => Subscribe(visitProvince, _ => SetVisible(false));
}
