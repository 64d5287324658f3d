/*
 * Takes the descriptions that `AmountBenefitRewardInfoFactory` builds and swaps the icon of
 * portraits and buildings for a fixed symbol, the same for every portrait or building. Both
 * overrides call the base method first and change a copy of its result, so the texts, the amount
 * and the tooltip stay as the base set them. Other kinds of rewards are inherited unchanged.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>
/// Like <see cref="IAmountBenefitRewardInfoFactory"/>, but shows a symbol instead of the picture of a building or a portrait.
/// </summary>
public interface IMiniatureAmountBenefitRewardInfoFactory : IBasicRewardInfoFactory;

public sealed class MiniatureAmountBenefitRewardInfoFactory(
    RewardSources sources, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : AmountBenefitRewardInfoFactory(sources, spells, currencyEvents),
        IMiniatureAmountBenefitRewardInfoFactory
{
    protected override BasicRewardInfo GetPortraitRewardInfo(IPortraitConfig portrait) =>
        base.GetPortraitRewardInfo(portrait) with { Icon = Pictures.Portraits.GetDefaultPortraitRewardIcon() };

    protected override BasicRewardInfo GetBuildingRewardInfo(ReceiveBuildingReward reward, ICityEntityConfig config) =>
        base.GetBuildingRewardInfo(reward, config) with
        {
            Icon = Pictures.Base.GetUiIcon("ui_icon_res_building_requirement"),
        };
}
