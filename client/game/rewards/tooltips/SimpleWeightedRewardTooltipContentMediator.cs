/*
 * Fills the tooltip: Init sets the title and hands the chances to WeightedRewardTooltipComponent,
 * which builds the rows.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Lists possible rewards and how likely each of them is.</summary>
public sealed class SimpleWeightedRewardTooltipContentMediator
    : TooltipContentWithParamMediator<SimpleWeightedRewardTooltip.Parameter>
{
    [Wired] private readonly Text title = null!;
    [Wired] private readonly WeightedRewardTooltipComponent rewards = null!;

    public override void Init(SimpleWeightedRewardTooltip.Parameter parameter)
    {
        title.Text = parameter.Title;
        // Switches off the whole node when there is no title, instead of leaving an empty text
        // active.
        title.Node.SetActive(!string.IsNullOrEmpty(parameter.Title));
        rewards.SetupRandomRewards(parameter.RewardChances);
    }
}
