using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Research;

/// <summary>
/// Locks a chapter until the player has completed a number of provinces. The player gets a reward for opening the gate.
/// </summary>
public sealed record TechTreeGate(int CompletedProvinces, IReward Reward);
