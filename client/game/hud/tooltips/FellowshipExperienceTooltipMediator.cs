/*
 * Shows the integer it receives as a formatted amount, which is the tooltip's whole content.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class FellowshipExperienceTooltipMediator : TooltipContentWithParamMediator<int>
{
    [Wired] private readonly Text amount = null!;

    public override void Init(int param) => amount.Text = param.AsFormattedAmount();
}
