/*
 * Selects the dialog for the ranking overview tooltip in its constructor; the rest is inherited
 * from BaseTooltip.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class RankingOverviewTooltip : BaseTooltip
{
    public RankingOverviewTooltip() => Dialog = DialogConstants.RankingOverviewTooltip;
}
