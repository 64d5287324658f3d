/*
 * Ids under which BasicValuesModelDataProvider looks up its numbers. They must match the static
 * data, since an unknown id reads as 0.
 */
namespace Tessary.Client.Game.Resources.BasicValues;

public static class BasicValuesConstants
{
    public const string RUNESHARDS_SELF = "bv_runeshards_kpvalue_self";
    public const string RUNESHARDS_OTHERS = "bv_runeshards_kpvalue_others";
    public const string SEASON_PASS_SEASON_BLESSING_COST = "season_pass_season_blessing_cost";
    public const string CONTRIBUTIONS_OVERVIEW_LIMIT = "contributionsOverviewLimit";
}
