namespace Tessary.Client.Game.Spire.Cauldron;

public readonly record struct SpellFragmentRefundTooltipParameter(
    int SpellFragmentsInvested, int TrophyGobletsAvailable, int RefundPerFailure, int PremiumRefund);
