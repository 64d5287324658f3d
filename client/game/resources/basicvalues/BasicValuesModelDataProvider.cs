/*
 * Turns the basic values into the integers that game code asks for. Each getter picks an id from
 * BasicValuesConstants and goes through Rounded, which does the lookup, the fallback and the
 * rounding. Nothing is cached here, so results follow the present content of the model.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources.BasicValues;

public static class BasicValuesConstants
{
    public const string RUNESHARDS_SELF = "bv_runeshards_kpvalue_self";
    public const string RUNESHARDS_OTHERS = "bv_runeshards_kpvalue_others";
    public const string SEASON_PASS_SEASON_BLESSING_COST = "season_pass_season_blessing_cost";
    public const string CONTRIBUTIONS_OVERVIEW_LIMIT = "contributionsOverviewLimit";
}

/// <summary>Numbers that balance the game, rounded to integers. A number that is missing in the static data is 0.</summary>
public interface IBasicValuesModelDataProvider
{
    int GetSeasonPassBlessingCost();

    /// <param name="playerId">The owner of the ancient wonder.</param>
    int GetRuneShardToKpConversionAmount(int playerId);

    int GetRuneShardToKpConversionAmount(bool isOwnAncientWonder);

    int GetContributionsOverviewLimit();
}

public sealed class BasicValuesModelDataProvider(IBasicValuesModelGetter values, IOwnPlayerModelDataProvider ownPlayer)
    : IBasicValuesModelDataProvider
{
    public int GetSeasonPassBlessingCost() => Rounded(BasicValuesConstants.SEASON_PASS_SEASON_BLESSING_COST);

    /// <summary>
    /// Comparing with the player's own id selects the SELF or the OTHERS value.
    /// </summary>
    public int GetRuneShardToKpConversionAmount(int playerId) => GetRuneShardToKpConversionAmount(playerId == ownPlayer.Id);

    public int GetRuneShardToKpConversionAmount(bool isOwnAncientWonder) =>
        Rounded(isOwnAncientWonder ? BasicValuesConstants.RUNESHARDS_SELF : BasicValuesConstants.RUNESHARDS_OTHERS);

    /// <summary>
    /// A limit below 1, which includes the 0 of a missing value, is reported but still returned, so
    /// callers have to cope with it.
    /// </summary>
    public int GetContributionsOverviewLimit()
    {
        var limit = Rounded(BasicValuesConstants.CONTRIBUTIONS_OVERVIEW_LIMIT);
        if (limit < 1)
        {
            ErrorTracking.RecordException(
                "InvalidContributionsDisplayLimit", $"Invalid display limit for contributions given. Given limit is: {limit}");
        }

        return limit;
    }

    /// <summary>
    /// Math.Round takes midpoints to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    private int Rounded(string id) => (int)Math.Round(values.GetBasicValue(id)?.Value ?? 0);
}
