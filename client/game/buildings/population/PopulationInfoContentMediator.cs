using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Population;

public sealed class PopulationInfoContentMediator : TooltipContentMediator
{
    [Wired] private readonly TooltipInfoRowView total = null!, working = null!, available = null!;

    [Inject] private readonly IPopulationModelDataGetter population = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ResourcesUpdateSignal stockChanged = null!;

    public override void Init()
    {
        Subscribe(stockChanged, _ => ShowPopulation());
        ShowPopulation();
    }

    private void ShowPopulation()
    {
        Show(total, population.TotalPopulation);
        Show(working, population.WorkingPopulation);
        Show(available, population.AvailablePopulation);
    }

    private void Show(TooltipInfoRowView row, int amount) =>
        row.SetInfoRow(new(null, sprites.GetPopulationIcon(), amount.AsFormattedAmount()));
}
