using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron;

public readonly record struct SpellFragmentRefundTooltipParameter(
    int SpellFragmentsInvested, int TrophyGobletsAvailable, int RefundPerFailure, int PremiumRefund);

public sealed class SpellFragmentRefundTooltip()
    : BaseTooltipWithParam<SpellFragmentRefundTooltipParameter>(DialogConstants.SpellFragmentRefundTooltip);

public sealed class SpellFragmentRefundTooltipMediator : TooltipContentWithParamMediator<SpellFragmentRefundTooltipParameter>
{
    [Wired]
    private readonly Text
        spellFragmentsInvestedText = null!, gobletsAvailableText = null!, refundPerFailureText = null!, premiumRefundText = null!;
    [Wired] private readonly Node premiumRefundRow = null!;

    public override void Init(SpellFragmentRefundTooltipParameter param)
    {
        base.Init(param);
        spellFragmentsInvestedText.Text = param.SpellFragmentsInvested.ToString();
        gobletsAvailableText.Text = param.TrophyGobletsAvailable.ToString();
        refundPerFailureText.Text = param.RefundPerFailure.ToString();
        premiumRefundText.Text = $"+{param.PremiumRefund}";
        premiumRefundRow.SetActive(param.PremiumRefund > 0);
    }
}
