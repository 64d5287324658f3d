using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron;

public readonly record struct SpellFragmentRefundTooltipParameter(
    int SpellFragmentsInvested, int TrophyGobletsAvailable, int RefundPerFailure, int PremiumRefund);

public sealed class SpellFragmentRefundTooltip()
    : BaseTooltipWithParam<SpellFragmentRefundTooltipParameter>(DialogConstants.SpellFragmentRefundTooltip);
