/*
 * Connects a crystal's tooltip to its content: the tooltip carries the crystal's configuration,
 * and the content mediator hands it to the reward info component, which does the display.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Progress;

public sealed class CrystalRewardTooltip() : BaseTooltipWithParam<ISpireCrystalConfig>(DialogConstants.CrystalRewardTooltip);

public sealed class CrystalRewardTooltipContentMediator : TooltipContentWithParamMediator<ISpireCrystalConfig>
{
    [Wired] private readonly SpireCrystalRewardInfoMediator rewardInfo = null!;

    public override void Init(ISpireCrystalConfig param) => rewardInfo.Setup(param);
}
