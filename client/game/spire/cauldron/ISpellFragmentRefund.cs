namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What a goblet without effect gives back of the spell fragments in the brew.</summary>
public interface ISpellFragmentRefund
{
    int FragmentsInvested { get; }

    int FragmentsRefunded { get; }

    int InitialAmountOfGoblets { get; }

    int FragmentsRefundedForPremiumUse { get; }

    int GetTotalRefund() => FragmentsRefunded + FragmentsRefundedForPremiumUse;

    bool HasRefund => GetTotalRefund() != 0;
}
