using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed record SpellFragmentRefund(
    int FragmentsInvested, int FragmentsRefunded, int InitialAmountOfGoblets, int FragmentsRefundedForPremiumUse)
    : ISpellFragmentRefund
{
    public SpellFragmentRefund(GobletFailureVO vo) : this(
        vo.spellFragmentsInvested, vo.spellFragmentsRefund, vo.trophyGobletsLeft, vo.premiumSpellFragmentsRefund)
    {
    }

    public static SpellFragmentRefund None { get; } = new(0, 0, 0, 0);
}
