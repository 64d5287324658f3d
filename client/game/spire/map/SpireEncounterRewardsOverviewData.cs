using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>The rewards that a chest can contain.</summary>
public sealed record SpireEncounterRewardsOverviewData(
    IReadOnlyList<IRewardChance> RewardChances, Sprite? ChestIcon, string Text);
