/*
 * Defines the fixed values of the video ads and translates between the VideoAdFeature enum and the
 * ids used in server messages.
 */
namespace Tessary.Client.Game.Shop.Videos;

public static class VideoAdConstants
{
    /// <summary>The number of credits that the server sends for a feature with unlimited credits.</summary>
    public const int UNLIMITED_CREDITS_IDENTIFIER = -1;

    /// <summary>
    /// Being the largest int, it passes the usual check for more than zero credits without a
    /// special case. UnlimitedVideoAdCredits also uses it as its seconds until reset.
    /// </summary>
    public const int UNLIMITED_CREDITS = int.MaxValue;

    public const string BYPASS_REASON_ADS_NOT_AVAILABLE = "video-ads-not-available";

    public const string BUILDERS_BONUS_EFFECT_TYPE = "builders_bonus";

    /// <summary>
    /// Searched in both directions, so feature and id must each be unique here; otherwise the first
    /// match wins.
    /// </summary>
    private static readonly (VideoAdFeature Feature, string Id)[] ENUM_TO_BACKEND_STRING_MAP =
    [
        (VideoAdFeature.ResearchKp, "research_kp"),
        (VideoAdFeature.CityIncident, "city_incident"),
        (VideoAdFeature.VitalitySurge, "vitality_surge"),
        (VideoAdFeature.BuildersBonus, "builders_bonus"),
        (VideoAdFeature.Unknown, "unknown"),
    ];

    /// <summary>
    /// The comparison is exact and case-sensitive: "city_incident" gives CityIncident, while
    /// "City_Incident", null or an unlisted id gives Unknown.
    /// </summary>
    public static VideoAdFeature FeatureToEnum(string? featureId)
    {
        foreach (var (feature, id) in ENUM_TO_BACKEND_STRING_MAP)
        {
            if (id == featureId)
                return feature;
        }

        return VideoAdFeature.Unknown;
    }

    public static string EnumToFeatureId(VideoAdFeature feature)
    {
        foreach (var (known, id) in ENUM_TO_BACKEND_STRING_MAP)
        {
            if (known == feature)
                return id;
        }

        return "unknown";
    }
}
