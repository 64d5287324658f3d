using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>The name, picture and rank of the player in the upper left corner.</summary>
public sealed class PlayerHUDMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly PlayerRankingMediator playerRankingMediator = null!;
    [Wired] private readonly PlayerPortraitMediator ownPlayerPortraitMediator = null!;
    [Wired] private readonly VisitedPlayerPortraitMediator visitedPlayerPortraitMediator = null!;

    private IFeatureModelDataProvider features = null!;

    public override int ZOrdering => 4500;

    private bool IsVisiting => GameState == GameStateId.Visiting;

    protected override bool ShouldShowHud() => IsCityAtRest || IsVisiting;

    protected override void Refresh()
    {
        playerRankingMediator.Node.SetActive(features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD));
        ownPlayerPortraitMediator.Node.SetActive(!IsVisiting);
        visitedPlayerPortraitMediator.Node.SetActive(IsVisiting);
        base.Refresh();
    }

    [Inject]
    private void Initialize(IFeatureModelDataProvider features, FeaturesUpdatedSignal featuresUpdated)
    {
        this.features = features;
        Subscribe(featuresUpdated, Refresh);
    }
}
