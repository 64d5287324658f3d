using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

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

public sealed class SeasonPassLevel(int id, SeasonPassLevelVO vo, int totalXpLevelRangeStart, IDefaultRewardVOConverter converter)
    : ISeasonPassLevel
{
    public int Id => id;

    public int RequiredXp => vo.requiredXp;

    public bool RequiresPass => vo.requiresPass;

    public IReadOnlyList<IReward> Rewards { get; } = converter.ConvertRewards(vo.rewards);

    public int TotalXpLevelRangeStart => totalXpLevelRangeStart;

    public int TotalXpLevelRangeEnd => TotalXpLevelRangeStart + RequiredXp;
}

/// <summary>A level past the last regular one. It brings a blessing instead of a reward.</summary>
public sealed record SeasonPassBlessingLevel(int Id, int RequiredXp, int TotalXpLevelRangeStart, int TotalXpLevelRangeEnd)
    : ISeasonPassLevel
{
    public bool RequiresPass => false;

    public IReadOnlyList<IReward> Rewards => [];
}
