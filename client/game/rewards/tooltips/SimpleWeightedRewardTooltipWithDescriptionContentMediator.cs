using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>The chances with an explanation, which stands below them unless the template wants it above.</summary>
public sealed class SimpleWeightedRewardTooltipWithDescriptionContentMediator
    : TooltipContentWithParamMediator<SimpleWeightedRewardTooltipWithDescription.Parameter>
{
    [Wired] private readonly Text title = null!, description = null!;
    [Wired] private readonly WeightedRewardTooltipComponent rewards = null!;
    [Wired] private readonly bool descriptionShouldBeMovedToBottom = true;

    public override void Init(SimpleWeightedRewardTooltipWithDescription.Parameter parameter)
    {
        rewards.SetupRandomRewards(parameter.RewardChances);
        title.Text = parameter.Title;
        description.Text = parameter.ExtraDescription;
        if (descriptionShouldBeMovedToBottom)
            description.Node.SiblingIndex = description.Node.Parent!.Children.Count - 1;
    }
}
