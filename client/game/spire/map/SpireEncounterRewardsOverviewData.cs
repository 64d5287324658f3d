using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>What a chest may hold.</summary>
public sealed record SpireEncounterRewardsOverviewData(
    IReadOnlyList<IRewardChance> RewardChances, Sprite? ChestIcon, string Text);
