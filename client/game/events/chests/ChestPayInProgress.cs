using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>How full a chest is that several players fill.</summary>
public sealed record ChestPayInProgress(
    string Id, int CurrentValue, int MaxValue, IReadOnlyList<IReward> Rewards, ChestCostConfig CostConfig);
