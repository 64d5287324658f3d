using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>What one player gave to a wonder's research, and what that place earns.</summary>
public interface IResearchContribution
{
    IBasePlayer Player { get; }

    int Rank { get; }

    int KnowledgePoints { get; }

    bool IsOwner { get; }

    /// <summary>None for a place that earns nothing.</summary>
    IReadOnlyList<IReward>? Rewards { get; }

    /// <summary>The chest's name; empty without one.</summary>
    string RewardIcon { get; }
}
