namespace Tessary.World.Features;

/// <param name="Bonus">The percentage of extra diamonds that the shop has shown.</param>
internal sealed record Receipt(int Id, string Pack, int Bonus);
