/*
 * Shows the refunded total and opens a tooltip with its breakdown on a click; without a refund the
 * container is hidden.
 */
namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>Shows how many spell fragments the player gets back for a goblet that has triggered no effect.</summary>
public sealed class SpellFragmentRefundView : Component
{
    [Wired] private readonly Node refundContainer = null!;
    [Wired] private readonly SpellFragmentRefundTooltip refundTooltip = null!;
    [Wired] private readonly Button refundTooltipClickArea = null!;
    [Wired] private readonly Text refundAmountText = null!;
    [Wired] private readonly Color normalColor, premiumBoostColor;

    public void SetupSpellFragmentsRefund(ISpellFragmentRefund refund)
    {
        refundContainer.SetActive(refund.HasRefund);
        if (!refund.HasRefund)
            return;
        // Without this, a second call would add another handler, and one click would also open the
        // tooltip for the earlier refund.
        refundTooltipClickArea.RemoveAllListeners();
        refundTooltipClickArea.Clicked += () => refundTooltip.ShowTooltip(new SpellFragmentRefundTooltipParameter(
            refund.FragmentsInvested, refund.InitialAmountOfGoblets, refund.FragmentsRefunded,
            refund.FragmentsRefundedForPremiumUse));
        refundAmountText.Text = refund.GetTotalRefund().AsFormattedAmount();
        // One fragment refunded for premium use is enough for the premium color.
        refundAmountText.Color = refund.FragmentsRefundedForPremiumUse >= 1 ? premiumBoostColor : normalColor;
    }
}
