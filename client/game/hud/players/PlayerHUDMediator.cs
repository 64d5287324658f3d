using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Game.Hud.Players;

/// <summary>The name plate in the upper left corner.</summary>
public sealed class PlayerHUDMediator : AbstractHUDElement
{
    [Wired]
    private readonly PlayerRankingMediator playerRankingMediator = null!;

    [Wired]
    private readonly PlayerPortraitMediator ownPlayerPortraitMediator = null!;

    [Wired]
    private readonly VisitedPlayerPortraitMediator visitedPlayerPortraitMediator = null!;

    private IFeatureModelDataProvider features = null!;

    public override int ZOrdering => 4500;

    private bool IsVisiting => GameState == GameStateId.Visiting;

    protected override bool ShouldShowHud() => (IsCityAtRest || IsVisiting) && !IsWindowOpen;

    protected override void OnGameStateChanged(GameStateId gameStateId) => Refresh();

    protected override void OnCityModeChanged(CityActionState cityActionState) => Refresh();

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed() => Refresh();

    [Inject]
    private void Initialize(IFeatureModelDataProvider features, FeaturesUpdatedSignal featuresUpdated)
    {
        this.features = features;
        Subscribe(featuresUpdated, Refresh);
    }

    private void Refresh()
    {
        playerRankingMediator.Node.SetActive(features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD));
        ownPlayerPortraitMediator.Node.SetActive(!IsVisiting);
        visitedPlayerPortraitMediator.Node.SetActive(IsVisiting);
        ShowHudDependingOnState();
    }
}
