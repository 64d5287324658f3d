namespace Tessary.World.Features;

internal sealed record PrizeOwed(Prize Prize, List<Reward> Rewards);
