namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>What a spirit says of the good that it was offered.</summary>
public enum DiplomacyHistoryResult
{
    Correct,
    NobodyWants,
    SomebodyElseWants,
}
