using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class RelicBoostTooltip() : BaseTooltipWithParam<RelicBoostTooltipParams>(DialogConstants.RelicBoostTooltip)
{
    public void ShouldDisplayTooltip(bool show) => Enabled = show;
}
