using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class FellowshipExperienceTooltipMediator : TooltipContentWithParamMediator<int>
{
    [Wired] private readonly Text amount = null!;

    public override void Init(int param) => amount.Text = param.AsFormattedAmount();
}
