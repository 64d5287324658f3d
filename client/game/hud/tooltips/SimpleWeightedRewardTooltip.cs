using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Hud.Tooltips;

public static class SimpleWeightedRewardTooltip
{
    public sealed record Parameter(IReadOnlyList<IRewardChance> RewardChances, string Title);
}
