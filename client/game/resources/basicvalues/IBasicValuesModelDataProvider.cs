namespace Tessary.Client.Game.Resources.BasicValues;

/// <summary>Game-balance numbers, rounded half to even; one that the static data lacks is 0.</summary>
public interface IBasicValuesModelDataProvider
{
    int GetSeasonPassBlessingCost();

    /// <param name="playerId">The owner of the ancient wonder.</param>
    int GetRuneShardToKpConversionAmount(int playerId);

    int GetRuneShardToKpConversionAmount(bool isOwnAncientWonder);

    int GetContributionsOverviewLimit();
}
