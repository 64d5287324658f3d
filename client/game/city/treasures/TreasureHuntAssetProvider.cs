using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>What lies in the city, and the hint at it; null for what is never shown there.</summary>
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

    // A new game is entered while its bundles are still on their way.
    private Template? Load(string name) =>
        assets.AreAllRequiredAssetsAvailable() ? assets.GetAsset<Template>(name, VIDEO_ADS_BUNDLE_NAME) : null;
}
