using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources.Infos;

namespace Tessary.Client.Game.Hud.Tooltips;

/// <summary>What a random product may turn out to be, and how likely each is.</summary>
public sealed class SimpleWeightedRewardTooltipContentMediator
    : TooltipContentWithParamMediator<SimpleWeightedRewardTooltip.Parameter>
{
    [Wired]
    private readonly Text title = null!;

    [Wired]
    private readonly Template rowTemplate = null!;

    [Wired]
    private readonly Node rows = null!;

    [Inject]
    private readonly IResourceInfoFactory infos = null!;

    public override void Init(SimpleWeightedRewardTooltip.Parameter parameter)
    {
        title.Text = parameter.Title;
        title.Node.SetActive(!string.IsNullOrEmpty(parameter.Title));
        foreach (var (index, chance) in parameter.RewardChances.OrderDescending(new WeightedRewardTooltipRewardChanceComparer()).Index())
        {
            var row = Container.Instantiate<DividedTooltipInfoRow>(rowTemplate, rows);
            row.AddInfoElement(infos.CreateResourceInfoFromRewardChance(chance));
            row.SetBackground(index % 2 == 0);
        }
    }
}
