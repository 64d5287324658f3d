using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;

namespace Tessary.Client.Game.Buildings.Population;

public sealed class CultureInfoContentMediator : TooltipContentMediator
{
    [Wired] private readonly TooltipInfoRowView total = null!, required = null!, available = null!;

    [Inject] private readonly ICultureModelDataProvider culture = null!;

    public override void Init()
    {
        total.SetValue(culture.TotalCulture.AsFormattedAmount());
        required.SetValue(culture.RequiredCulture.AsFormattedAmount());
        available.SetValue(culture.AvailableCulture.AsFormattedAmount());
    }
}
