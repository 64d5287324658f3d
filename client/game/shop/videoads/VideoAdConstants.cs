/*
 * Maps feature ids to enum values by exact, case-sensitive match; null and unlisted ids give
 * Unknown instead of an exception.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

public static class VideoAdConstants
{
    public static VideoAdFeature FeatureToEnum(string? featureId) => featureId switch
    {
        "research_kp" => VideoAdFeature.ResearchKp,
        "city_incident" => VideoAdFeature.CityIncident,
        "vitality_surge" => VideoAdFeature.VitalitySurge,
        "builders_bonus" => VideoAdFeature.BuildersBonus,
        _ => VideoAdFeature.Unknown,
    };
}
