/*
 * Lists the possible rewards of a random product, one row for each. The generic base class holds
 * the title, the row template and the drawing code in ShowRewards. Its two subclasses only unpack
 * their own parameter type in Init, and the second also fills in a description.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources.Infos;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Hud.Tooltips;

/// <summary>What a random product may turn out to be, and how likely each is.</summary>
public abstract class WeightedRewardTooltipContentMediator<T> : TooltipContentWithParamMediator<T>
{
    [Wired] private readonly Text title = null!;
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly Node rows = null!;

    [Inject] private readonly IResourceInfoFactory infos = null!;

    /// <summary>
    /// Adds rows and removes none, so it expects to run once for each content. An empty list leaves
    /// just the heading.
    /// </summary>
    protected void ShowRewards(IReadOnlyList<IRewardChance> chances, string heading)
    {
        title.Text = heading;
        // Hides the whole node, so that a missing heading does not leave an empty label active.
        title.Node.SetActive(!string.IsNullOrEmpty(heading));
        // Sorting yields a new sequence and leaves the caller's list as it is; chances that
        // compare as equal keep their order. The index is taken after sorting, so it counts the
        // rows as displayed.
        foreach (var (index, chance) in chances.OrderDescending(new WeightedRewardTooltipRewardChanceComparer()).Index())
        {
            var row = Container.Instantiate<DividedTooltipInfoRow>(rowTemplate, rows);
            // With a single element in the row, its divider stays hidden.
            row.AddInfoElement(infos.CreateResourceInfoFromRewardChance(chance));
            // Rows 0, 2, 4 and so on get the dark background, which gives alternating stripes.
            row.SetBackground(index % 2 == 0);
        }
    }
}

public sealed class SimpleWeightedRewardTooltipContentMediator
    : WeightedRewardTooltipContentMediator<SimpleWeightedRewardTooltip.Parameter>
{
    public override void Init(SimpleWeightedRewardTooltip.Parameter parameter) => ShowRewards(parameter.RewardChances, parameter.Title);
}

public sealed class SimpleWeightedRewardTooltipWithDescriptionContentMediator
    : WeightedRewardTooltipContentMediator<SimpleWeightedRewardTooltipWithDescription.Parameter>
{
    [Wired] private readonly Text description = null!;

    public override void Init(SimpleWeightedRewardTooltipWithDescription.Parameter parameter)
    {
        ShowRewards(parameter.RewardChances, parameter.Title);
        description.Text = parameter.ExtraDescription;
    }
}
