using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>The progress of a chest that several players fill together.</summary>
public sealed record ChestPayInProgress(
    string Id, int CurrentValue, int MaxValue, IReadOnlyList<IReward> Rewards, ChestCostConfig CostConfig);
