using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class DisenchantmentBonusTooltipContentMediator : TooltipContentWithParamMediator<float>
{
    [Wired] private readonly TooltipInfoRowView bonus = null!;

    public override void Init(float multiplier) => bonus.SetValue("+" + (multiplier - 1).AsFormattedPercentage());
}
