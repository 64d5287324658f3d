/*
 * Adapts the infos of the large-icon factory for views that show the amount in a text of their
 * own. Each override takes the base result and changes only its upper text, which is emptied for
 * resources, selection kits and buildings. The Amount of the info is left alone, so a view can
 * still read it.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Describes rewards for views that show the amount in a separate text.</summary>
public interface IAmountBenefitRewardInfoFactory : IBasicRewardInfoFactory;

public class AmountBenefitRewardInfoFactory(
    RewardSources sources, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : LargeIconRewardInfoFactory(sources, spells, currencyEvents), IAmountBenefitRewardInfoFactory
{
    protected override BasicRewardInfo GetResourceInfo(Resource resource) =>
        base.GetResourceInfo(resource) with { UpperText = "" };

    /// <summary>
    /// Items keep an upper text, but it names the benefit of the item and not how many there are.
    /// </summary>
    protected override BasicRewardInfo GetItemInfo(ReceiveItemReward reward) =>
        base.GetItemInfo(reward) with { UpperText = reward.ItemConfig.FormattedBenefit };

    protected override BasicRewardInfo GetRewardSelectionKitInfo(string id, int amount) =>
        base.GetRewardSelectionKitInfo(id, amount) with { UpperText = "" };

    protected override BasicRewardInfo GetBuildingRewardInfo(ReceiveBuildingReward reward, ICityEntityConfig config) =>
        base.GetBuildingRewardInfo(reward, config) with { UpperText = "" };
}
