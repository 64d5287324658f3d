using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Spire;

/// <summary>A goal of the fellowship's climb, with a reward for each who has climbed far enough.</summary>
public interface ISpireCrystalConfig
{
    /// <summary>From 0, over all levels.</summary>
    int Index { get; }

    int Level { get; }

    /// <summary>What the fellowship must have gathered in all.</summary>
    int OrbsNeeded { get; }

    /// <summary>Where on its level it waits.</summary>
    int PointId { get; }

    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>What it needs more than the one before.</summary>
    int OrbsDelta { get; }

    /// <summary>The encounters that the player must have won in all.</summary>
    int PlayerProgressNeeded { get; }

    int GuildXp { get; }
}
