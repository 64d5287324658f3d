/*
 * Splits the population into total, working and available, one row for each. The numbers are read
 * from the resource model when the tooltip is initialised and are not updated afterwards.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Stocks;

public sealed class PopulationInfoContentMediator : TooltipContentMediator
{
    [Wired]
    private readonly TooltipInfoRowView total = null!, working = null!, available = null!;

    [Inject]
    private readonly IResourceModelDataProvider resources = null!;

    [Inject]
    private readonly IResourceSpriteResolver sprites = null!;

    public override void Init()
    {
        // POPULATION holds only the spare people, so the total is a sum: 120 spare and 380
        // required give 500. A shortage lowers it: -20 and 400 give 380.
        var spare = resources.GetResourceByType(ResourceType.POPULATION);
        var busy = resources.GetResourceByType(ResourceType.REQUIRED_POPULATION);
        foreach (var (row, amount) in new[] { (total, spare + busy), (working, busy), (available, spare) })
            row.SetInfoRow(new(null, sprites.GetPopulationIcon(), amount.AsFormattedAmount()));
    }
}
