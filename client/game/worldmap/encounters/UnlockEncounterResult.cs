/*
 * Wraps the server's answer to a cleared encounter and sorts its rewards into three sets: boosts,
 * encounter rewards and province rewards. The sets are converted on construction, and Rewards
 * joins them when first read. The completion, boost and expansion checks are all derived from
 * these sets, and ProvinceVisitViewController uses them to choose the screens.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>What the server answers when the player has cleared an encounter.</summary>
public sealed class UnlockEncounterResult(UnlockEncounterResultVO vo, IDefaultRewardVOConverter converter)
{
    /// <summary>
    /// Serves as the filter for SpecialRewards and as the exclusion for the two sets below it, so a
    /// boost is not shown twice.
    /// </summary>
    private static readonly string[] specialRewardTypes = [DefaultRewardType.BOOST];

    /// <summary>Production boosts. They are shown separately from the other rewards.</summary>
    public IRewardSet SpecialRewards { get; } =
        converter.ConvertRewardsToSet(vo.encounterRewards, specialRewardTypes)
            .UnionWith(converter.ConvertRewardsToSet(vo.provinceRewards, specialRewardTypes));

    public IRewardSet EncounterRewards { get; } =
        converter.ConvertRewardsToSet(vo.encounterRewards, excludeTypes: specialRewardTypes);

    public IRewardSet ProvinceRewards { get; } =
        converter.ConvertRewardsToSet(vo.provinceRewards, excludeTypes: specialRewardTypes);

    /// <summary>
    /// Joined on first read and then kept, since a property initializer could not refer to the
    /// other properties.
    /// </summary>
    public IRewardSet Rewards => field ??= SpecialRewards.UnionWith(EncounterRewards).UnionWith(ProvinceRewards);

    public OffsetCoordinate ProvincePosition { get; } = new(vo.r, vo.q);

    public int EncounterIndex => vo.encounterNumber;

    public int ProvincesNeeded => vo.provincesNeeded;

    /// <summary>
    /// Derived from the rewards alone: a province counts as completed if it gave some reward other
    /// than a boost.
    /// </summary>
    public bool IsProvinceCompleted => ProvinceRewards.HasAnyRewards();

    /// <summary>
    /// Searches the joined set, so a boost is found whether the encounter or the province gave it.
    /// </summary>
    public bool HasProductionBoost => HasReward(DefaultRewardType.BOOST);

    public bool HasExpansionUnlocked => HasReward(DefaultRewardType.EXPANSION);

    public bool HasReward(string rewardType) => Rewards.HasRewardsForType(rewardType);

    public IReadOnlyList<IReward> GetReward(string rewardType) => Rewards.GetRewardsByType(rewardType);

    /// <summary>Whether the encounter with this index in the province has a new price.</summary>
    public bool HasNewPremiumCosts(int encounterPosition) => vo.premiumCosts?.ContainsKey(encounterPosition) == true;

    /// <summary>
    /// Call it only after HasNewPremiumCosts has returned true for the same index. Without a price
    /// list or an entry for the index, the lookup throws.
    /// </summary>
    public int GetPremiumCosts(int encounterPosition) => vo.premiumCosts![encounterPosition];
}
