using System.Collections.Concurrent;

namespace Tessary.Client.Game.Research.Features;

/// <summary>A switch that the server turns on or off. There is only one object for each name.</summary>
public sealed class FeatureFlag
{
    private static readonly ConcurrentDictionary<string, FeatureFlag> AllFlags = [];

    /// <summary>Used for records that name no flag. This flag is on, whatever flags the server sends.</summary>
    public static readonly FeatureFlag NO_FLAG = GetFeatureFlagForString("null_flag");

    public static readonly FeatureFlag MOBILE_WEATHER = GetFeatureFlagForString("mobile_weather");
    public static readonly FeatureFlag NEW_TUTORIAL_LAYOUT = GetFeatureFlagForString("new_tutorial_layout");
    public static readonly FeatureFlag SEASON_PASS_CASHSHOP = GetFeatureFlagForString("season_pass_cashshop");
    public static readonly FeatureFlag CRM_CROSS_SELLING_ENABLED = GetFeatureFlagForString("mobile_crm_cross_selling");
    public static readonly FeatureFlag AW_MYSTICAL_OBJECT = GetFeatureFlagForString("aw_mystical_object");
    public static readonly FeatureFlag AW_ADDITIONAL_RANKING_POINTS = GetFeatureFlagForString("aw_additional_ranking_points");
    public static readonly FeatureFlag CMP_AD_CONSENT = GetFeatureFlagForString("cmp_ad_consent");
    public static readonly FeatureFlag CONSENT_IMPORT = GetFeatureFlagForString("mobile_consent_import");
    public static readonly FeatureFlag SORT_BY_DATE = GetFeatureFlagForString("mobile_sort_by_date");

    private FeatureFlag()
    {
    }

    /// <summary>Returns the flag with the given name. A new name creates a new flag.</summary>
    public static FeatureFlag GetFeatureFlagForString(string? flag) =>
        flag is null ? NO_FLAG : AllFlags.GetOrAdd(flag, static _ => new FeatureFlag());
}
