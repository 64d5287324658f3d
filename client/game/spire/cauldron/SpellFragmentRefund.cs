using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The spell fragments that the player gets back if drinking a goblet of potion has no effect.</summary>
public interface ISpellFragmentRefund
{
    int FragmentsInvested { get; }

    int FragmentsRefunded { get; }

    int InitialAmountOfGoblets { get; }

    int FragmentsRefundedForPremiumUse { get; }

    int GetTotalRefund() => FragmentsRefunded + FragmentsRefundedForPremiumUse;

    bool HasRefund => GetTotalRefund() != 0;
}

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
