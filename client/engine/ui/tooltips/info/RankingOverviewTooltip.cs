/*
 * Presets the ranking overview dialog, whose content gets no parameter from this trigger.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class RankingOverviewTooltip : BaseTooltip
{
    public RankingOverviewTooltip() => Dialog = DialogConstants.RankingOverviewTooltip;
}
