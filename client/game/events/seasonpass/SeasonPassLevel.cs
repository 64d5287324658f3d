using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassLevel
{
    /// <summary>1 for the first level of a season.</summary>
    int Id { get; }

    /// <summary>The experience that the player has to gain between the previous level and this one.</summary>
    int RequiredXp { get; }

    /// <summary>Whether only players with the season pass get the rewards.</summary>
    bool RequiresPass { get; }

    /// <summary>The player chooses one of these rewards. The list can be empty.</summary>
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The total experience at which the player starts working towards this level.</summary>
    int TotalXpLevelRangeStart { get; }

    /// <summary>The total experience that the player needs for this level.</summary>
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
