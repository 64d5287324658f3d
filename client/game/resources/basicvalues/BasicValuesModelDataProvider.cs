using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources.BasicValues;

public sealed class BasicValuesModelDataProvider(IBasicValuesModelGetter values, IOwnPlayerModelDataProvider ownPlayer)
    : IBasicValuesModelDataProvider
{
    public int GetSeasonPassBlessingCost() => Rounded(BasicValuesConstants.SEASON_PASS_SEASON_BLESSING_COST);

    public int GetRuneShardToKpConversionAmount(int playerId) => GetRuneShardToKpConversionAmount(playerId == ownPlayer.Id);

    public int GetRuneShardToKpConversionAmount(bool isOwnAncientWonder) =>
        Rounded(isOwnAncientWonder ? BasicValuesConstants.RUNESHARDS_SELF : BasicValuesConstants.RUNESHARDS_OTHERS);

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

    private int Rounded(string id) => (int)Math.Round(values.GetBasicValue(id)?.Value ?? 0);
}
