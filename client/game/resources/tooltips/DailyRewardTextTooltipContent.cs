/*
 * Fills one translated sentence from a daily reward and the resource's name.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class DailyRewardTextTooltipContent : TooltipContentWithParamMediator<ReceiveDailyResourceReward>
{
    [Wired] private readonly Text text = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    /// <summary>
    /// The arguments fill the %s marks in order, so a translation has to keep it: 100, "Coins" and
    /// 5 give "Receive 100 Coins each day for 5 days."
    /// </summary>
    public override void Init(ReceiveDailyResourceReward reward) => text.Text = this._(
        "DailyReward|Receive %s %s each day for %s days.",
        reward.Resource.Value, resources.GetResourceNameForResourceType(reward.Resource.Type), reward.Iterations);
}
