namespace Tessary.World.Features.Rewards;

internal sealed record PrizeOwed(Prize Prize, List<Reward> Rewards);
