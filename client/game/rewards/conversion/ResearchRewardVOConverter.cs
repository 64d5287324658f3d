/*
 * Converts the rewards of technologies, whose records hold a single text value instead of a
 * subtype and an amount. The constructor registers a function for each reward type, which reads
 * that value as an id, a name or a number and mostly creates unlock rewards. When a lookup finds
 * nothing, the function returns null and there is no reward.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;
using static Tessary.Client.Game.Rewards.ResearchRewardType;

namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>Converts the rewards for researching technologies.</summary>
public interface IResearchRewardVOConverter : IRewardVOConverter;

public sealed class ResearchRewardVOConverter : RewardVOConverter, IResearchRewardVOConverter
{
    private readonly ICityEntityConfigsModelDataProvider cityEntityConfigs;

    public ResearchRewardVOConverter(
        ICityEntityConfigsModelDataProvider cityEntityConfigs, IUnitConfigDataProvider unitConfigs,
        ISpellsModelDataProvider spells, IPortraitDataProvider portraits)
    {
        this.cityEntityConfigs = cityEntityConfigs;

        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_BUILDING, vo =>
            Building(vo.value) is { } building ? new UnlockBuildingReward(building) : null);
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_EXPANSION, _ => new ExpansionReward());
        // "2" gives an increase of 2. Text that isn't a whole number gives 0, and the reward is
        // still created.
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_CLUSTERSIZE, vo =>
            new ClustersizeUpgradeReward(int.TryParse(vo.value, out var size) ? size : 0));
        // The provider can answer with a NullUnitConfig object. It is turned into null here, so
        // that Known and the pattern treat it as not found.
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_UNIT_TYPE_ID, vo =>
            Known(
                unitConfigs.GetUnitConfig(vo.value) is NullUnitConfig ? null : unitConfigs.GetUnitConfig(vo.value), vo, vo.value)
                is { } unit ? new UnlockUnitReward(unit) : null);
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_RESOURCE, vo =>
            ResourceOf(vo.value) is { } type ? new UnlockResourceReward(type) : null);
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_SPELLS, vo =>
            Known(spells.GetSpellById(vo.value), vo, vo.value) is { } spell ? new UnlockSpellReward(spell) : null);
        // Takes resource names only; the id of a wonder isn't translated as it is for the resource
        // type above.
        Map<ResearchRewardVO>(RESEARCH_REWARD_TYPE_PORTAL_PRODUCTION, vo =>
            ResourceType.GetResourceTypeForString(vo.value) is { } type ? new UnlockPortalProductionReward(type) : null);
        Map<ResearchRewardVO>(ResearchRewardTypeAvatar, vo =>
            Known(portraits.GetConfigById(vo.value), vo, vo.value) is { } portrait ? new UnlockPortraitReward(portrait) : null);
    }

    /// <summary>
    /// Looks for the exact entity id, without placeholders or a search by base name.
    /// </summary>
    private ICityEntityConfig? Building(string? id) => cityEntityConfigs.GetCityEntityConfigForEntityId(id);

    // The value is either the id of a wonder, whose rune shards are returned, or the name of a resource.
    private ResourceType? ResourceOf(string? value) => Building(value) is { } wonder
        ? ResourceType.GetRuneShardResourceType(wonder.BaseEntityName)
        : ResourceType.GetResourceTypeForString(value);
}
