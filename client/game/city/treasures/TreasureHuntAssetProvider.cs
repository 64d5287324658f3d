using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>Provides the templates for treasures in the city, and for the notices that announce new treasures.</summary>
public interface ITreasureHuntAssetProvider
{
    Template? GetTemplateForTreasureHuntType(TreasureHuntType type);

    Template? GetCityBlimpTemplateForTreasureHuntType(TreasureHuntType type);
}

public sealed class TreasureHuntAssetProvider(ICurrencyEventAssetProvider currencyEvent, IAllAssetsProvider assets)
    : ITreasureHuntAssetProvider
{
    private const string VIDEO_ADS_BUNDLE_NAME = "video_ads";

    public Template? GetTemplateForTreasureHuntType(TreasureHuntType type) => type switch
    {
        TreasureHuntType.VIDEO_AD => Load("event_Citycollect"),
        TreasureHuntType.CURRENCY_EVENT => currencyEvent.GetEventAssetMapping().CityTreasure,
        _ => null,
    };

    public Template? GetCityBlimpTemplateForTreasureHuntType(TreasureHuntType type) => type switch
    {
        TreasureHuntType.VIDEO_AD => Load("CityTreasureBlimpCanvas"),
        TreasureHuntType.CURRENCY_EVENT => currencyEvent.GetEventAssetMapping().CityBlimp,
        _ => null,
    };

    // Returns null until the game has downloaded the files that it needs.
    private Template? Load(string name) =>
        assets.AreAllRequiredAssetsAvailable() ? assets.GetAsset<Template>(name, VIDEO_ADS_BUNDLE_NAME) : null;
}
