using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Another player's wonder that the player has helped with.</summary>
public interface IAwContribution
{
    int ContributedKPs { get; }

    /// <summary>Its number in its owner's city.</summary>
    int CityEntityId { get; }

    /// <summary>The id of its configuration.</summary>
    string AncientWonderId { get; }

    int TotalInvestedKPs { get; }

    int RequiredKPs { get; }

    IPlayer Owner { get; }

    IAwContributionReward? Reward { get; }
}

/// <summary>What the player's place earns.</summary>
public interface IAwContributionReward
{
    string Icon { get; }

    IReadOnlyList<IReward> Rewards { get; }
}
