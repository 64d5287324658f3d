/*
 * Fills the tooltip: Init hands the chances to WeightedRewardTooltipComponent, which builds the
 * rows, and sets both texts itself.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Lists possible rewards and how likely each of them is, with a description.</summary>
public sealed class SimpleWeightedRewardTooltipWithDescriptionContentMediator
    : TooltipContentWithParamMediator<SimpleWeightedRewardTooltipWithDescription.Parameter>
{
    [Wired] private readonly Text title = null!, description = null!;
    [Wired] private readonly WeightedRewardTooltipComponent rewards = null!;
    /// <summary>
    /// When false, the description keeps its place from the template.
    /// </summary>
    [Wired] private readonly bool descriptionShouldBeMovedToBottom = true;

    public override void Init(SimpleWeightedRewardTooltipWithDescription.Parameter parameter)
    {
        rewards.SetupRandomRewards(parameter.RewardChances);
        title.Text = parameter.Title;
        description.Text = parameter.ExtraDescription;
        // Sibling indexes start at 0, so among four children the description moves to index 3, the
        // last place. The node must have a parent.
        if (descriptionShouldBeMovedToBottom)
            description.Node.SiblingIndex = description.Node.Parent!.Children.Count - 1;
    }
}
