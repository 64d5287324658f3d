using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Research;

/// <summary>Closes a chapter until so many provinces are completed, and pays for being opened.</summary>
public sealed record TechTreeGate(int CompletedProvinces, IReward Reward);
