namespace Tessary.World.Features;

/// <summary>
/// A player's negotiation with the spirits at one point of the spire. The client is not told what the spirits want.
/// </summary>
internal sealed class SpireTalk
{
    public const int Spirits = 5, FirstTurns = 3;

    /// <summary>The goods that the player may offer, and how much of each. Null in older saved negotiations.</summary>
    public Amounts? Goods { get; set; }

    /// <summary>The good that each spirit wants.</summary>
    public List<string> Wanted { get; set; } = [];

    public List<SpireOffer> Offers { get; set; } = [];

    public int Turn { get; set; } = 1;

    public int Turns { get; set; } = FirstTurns;

    public int PriceOfTurn => 25 + 15 * (Turns - FirstTurns);

    public bool IsWon => Enumerable.Range(0, Spirits).All(IsPleased);

    public bool IsLost => !IsWon && Turn > Turns;

    public bool IsPleased(int spirit) => Offers.Exists(offer => offer.Spirit == spirit && offer.Answer == SpireOffer.Correct);
}

internal sealed record SpireOffer(int Spirit, int Turn, string Good, string Answer)
{
    /// <summary>The client's words for the possible answers.</summary>
    public const string Correct = "correct", WantedByNobody = "nobody", WantedByAnother = "other";
}
