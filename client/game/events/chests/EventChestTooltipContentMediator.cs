/*
 * Declares the chest tooltip and fills its content from a chest id. Init does all the work in one
 * pass: it asks the data providers for the chest's name, payback reward, reward chances and bonus
 * rewards, turns resources into infos, and hands them to the rows and components. An id that is
 * null or empty is recorded and leaves the content unfilled.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>Shows what a chest may contain. The parameter is the chest's id.</summary>
public sealed class EventChestTooltip() : BaseTooltipWithParam<string>(DialogConstants.EventChestTooltip);

/// <summary>Lists a chest's possible rewards with their chances, and its points towards the event's grand prizes.</summary>
public sealed class EventChestTooltipContentMediator : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text header = null!;
    [Wired] private readonly Template paybackRow = null!;
    [Wired] private readonly Node payback = null!;
    [Wired] private readonly WeightedRewardTooltipComponent rewards = null!;
    [Wired] private readonly EventChestTooltipBonusRewardsComponent bonusRewards = null!;

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    public override void Init(string param)
    {
        base.Init(param);
        if (string.IsNullOrEmpty(param))
        {
            ErrorTracking.RecordException(
                "OpenTooltipWithNullOrEmptyId", "Tried to open EventChestTooltip with null or empty id.");
            return;
        }

        header.Text = chests.GetChest(param)?.Name ?? "";
        // The row appears only if the running event knows this chest and has a payback reward for
        // it; otherwise nothing is added to the payback node.
        if (currencyEvent.HasChest(param) && currencyEvent.GetEventChestPaybackRewardById(param) is { } resource)
        {
            Container.Instantiate<DividedTooltipInfoRow>(paybackRow, payback)
                .AddInfoElement(infos.CreateResourceInfoForResource(resource));
        }

        // A chest without a reward config gives an empty list of chances rather than null.
        rewards.SetupRandomRewards(weightedRewards.GetRewardConfigByChestId(param)?.RewardChances ?? []);
        // Only the season pass's daily chest has bonus rewards here. Any other id passes an empty
        // list, which makes the component hide its section.
        bonusRewards.Setup(infos.CreateResourceInfoListForResources(
            param == seasonPass.GetDailyChestId() ? seasonPass.GetSeasonPassDailyChestBonusRewards() : []));
    }
}
