using Tessary.Client.Game.Events;
using Tessary.Client.Game.Model.Army;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Model.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

public sealed class MiniatureAmountBenefitRewardInfoFactory(
    RewardPictures pictures, IResourceConfigurationModel resourceConfigs, IResourceModelDataProvider resources,
    IArmyModelGetters army, ITechTreeModelDataProvider techTree, IRewardSelectionKitDataProvider kits,
    IRewardTooltipConfigFactory tooltips, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : AmountBenefitRewardInfoFactory(pictures, resourceConfigs, resources, army, techTree, kits, tooltips, spells, currencyEvents),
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
