/*
 * Shows the tooltip's parameter unchanged as the name of the payback currency, once the base class
 * has been initialised.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Exclusives;

public sealed class DailyExclusiveReRollTooltipContent : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text paybackCurrencyNameText = null!;

    public override void Init(string param)
    {
        base.Init(param);
        paybackCurrencyNameText.Text = param;
    }
}
