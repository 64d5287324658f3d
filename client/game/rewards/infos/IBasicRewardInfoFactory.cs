namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>
/// Tells how rewards are shown. Some kinds show nothing, and a bundle of resources shows several; missing data is reported and
/// left out.
/// </summary>
public interface IBasicRewardInfoFactory
{
    /// <summary>In order; the levels of one building are merged.</summary>
    IRewardInfo[] ConvertToRewardInfos(IEnumerable<IReward> rewards);

    /// <summary>The first of several; null for a kind that shows nothing.</summary>
    IRewardInfo? ConvertToRewardInfo(IReward? reward);

    /// <summary>The same, but a wrapped gift for a pool and for whatever else shows nothing.</summary>
    IRewardInfo ConvertToRewardInfoOrGift(IReward? reward);
}
