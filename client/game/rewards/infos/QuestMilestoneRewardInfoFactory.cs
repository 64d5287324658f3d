/*
 * Adds an upper icon to the descriptions from `LargeIconRewardInfoFactory`, whose main icon and
 * texts stay as they are. Resources, daily resources and selection kits repeat their main icon
 * through `WithOwnIcon`, items use their small sprite, and buildings and portraits a fixed symbol.
 * Kinds without an override here keep whatever upper icon the base gives them.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Decides how rewards look on the progress bar of an event.</summary>
public interface IQuestMilestoneRewardInfoFactory : IBasicRewardInfoFactory;

public sealed class QuestMilestoneRewardInfoFactory(
    RewardSources sources, ISpellsModelDataProvider spells, ICurrencyEventDataProvider currencyEvents)
    : LargeIconRewardInfoFactory(sources, spells, currencyEvents), IQuestMilestoneRewardInfoFactory
{
    protected override BasicRewardInfo GetItemInfo(ReceiveItemReward reward) =>
        base.GetItemInfo(reward) with { UpperIcon = Pictures.Items.GetSmallSpriteForItemConfig(reward.ItemConfig) };

    /// <summary>
    /// The base method has already chosen between the spell's sprite, the large picture and the
    /// normal one, so the upper icon follows the same choice.
    /// </summary>
    protected override BasicRewardInfo GetResourceInfo(Resource resource) => WithOwnIcon(base.GetResourceInfo(resource));

    protected override BasicRewardInfo GetDailyResourceInfo(ReceiveDailyResourceReward reward) =>
        WithOwnIcon(base.GetDailyResourceInfo(reward));

    protected override BasicRewardInfo GetRewardSelectionKitInfo(string id, int amount) =>
        WithOwnIcon(base.GetRewardSelectionKitInfo(id, amount));

    protected override BasicRewardInfo GetBuildingRewardInfo(ReceiveBuildingReward reward, ICityEntityConfig config) =>
        base.GetBuildingRewardInfo(reward, config) with
        {
            UpperIcon = Pictures.Base.GetUiIcon("ui_icon_res_building_requirement"),
        };

    protected override BasicRewardInfo GetPortraitRewardInfo(IPortraitConfig portrait) =>
        base.GetPortraitRewardInfo(portrait) with { UpperIcon = Pictures.Portraits.GetDefaultPortraitRewardIcon() };

    /// <summary>
    /// Returns a changed copy. If the main icon is null, the upper icon becomes null too, even if
    /// the base had set one.
    /// </summary>
    private static BasicRewardInfo WithOwnIcon(BasicRewardInfo info) => info with { UpperIcon = info.Icon };
}
