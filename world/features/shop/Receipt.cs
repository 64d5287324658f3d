namespace Tessary.World.Features;

/// <param name="Bonus">The percentage of extra diamonds at the time of the payment.</param>
internal sealed record Receipt(int Id, string Pack, int Bonus);
