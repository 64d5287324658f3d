using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Model.Relics;

namespace Tessary.Client.Game.City.BuildMenu.Boosts;

public sealed class BoostedHighlightingDataProvider(
    IBoostedHighlightingModelGetter model, IRelicBoostsProvider relicBoosts, IOwnPlayerModelDataProvider ownPlayer)
    : IBoostedHighlightingDataProvider
{
    public bool IsHighlightingActiveForConfig(ICityEntityConfig config) => relicBoosts.IsRelicBoostedManufactory(config);

    public bool ShouldDisplayWarningFor(ICityEntityConfig config) =>
        config.Type == CityEntityType.MANUFACTURE && config.Category == CityEntityCategory.Manufactories
        && config.Race == ownPlayer.Race && !IsHighlightingActiveForConfig(config) && !DidPlayerDisablePopup();

    public bool DidPlayerDisablePopup() => model.DidPlayerDisablePopup();
}
