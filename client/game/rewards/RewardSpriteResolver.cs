/*
 * Finds the picture that stands for a reward. The reward's runtime type decides which specialised
 * resolver is asked: the one for city entities, for items or for resources. Other reward types end
 * in a missing sprite report that names the type. The random reward chest has a fixed UI icon and
 * needs no reward.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public interface IRewardSpriteResolver
{
    /// <summary>Supports only buildings, items and resources.</summary>
    Sprite? GetSpriteForReward(IReward reward);

    Sprite? GetSpriteForRandomRewardChest();
}

public sealed class RewardSpriteResolver(
    ICityEntityTemplateResolver buildings,
    IItemSpriteResolver items,
    IResourceSpriteResolver resources,
    IBaseSpriteResolver sprites) : IRewardSpriteResolver
{
    /// <summary>
    /// The first case also matches a building reward without a config and returns null for it, so
    /// that it doesn't reach the report in the last case. Amounts play no part. The reward itself
    /// must not be null, since the last case calls GetType() on it.
    /// </summary>
    public Sprite? GetSpriteForReward(IReward reward) => reward switch
    {
        ReceiveBuildingReward { BuildingConfig: var config } =>
            config is null ? null : buildings.GetStaticImageForCityEntity(config),
        ReceiveItemReward item => items.GetBigSpriteForItemConfig(item.ItemConfig),
        ReceiveResourceReward resource => resources.GetSpriteForResource(resource.Resource.Type),
        _ => MissingSprite.Report(
            "CannotResolveSpriteForRewardType", "Implementation missing for reward type: " + reward.GetType().FullName),
    };

    public Sprite? GetSpriteForRandomRewardChest() => sprites.GetUiIcon("ui_icon_random_reward_gift");
}
