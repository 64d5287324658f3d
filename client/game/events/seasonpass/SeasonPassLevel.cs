using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.SeasonPass;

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
