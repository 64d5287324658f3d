using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassLevel
{
    /// <summary>1 for the first level of a season.</summary>
    int Id { get; }

    /// <summary>The experience that it takes from the level before.</summary>
    int RequiredXp { get; }

    /// <summary>Its rewards are for those who bought the pass.</summary>
    bool RequiresPass { get; }

    /// <summary>The player picks one. A level beyond the last regular one has none.</summary>
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>All the season's experience at which the climb to this level begins.</summary>
    int TotalXpLevelRangeStart { get; }

    /// <summary>All the season's experience at which the level is reached.</summary>
    int TotalXpLevelRangeEnd { get; }
}
