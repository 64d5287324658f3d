using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The provinces in which the player can play the current tournament.</summary>
public sealed class ProvincesOverview(ProvincesOverviewVO vo, IRewardVOConverter rewards)
{
    /// <summary>The number of encounters in each level of a province.</summary>
    public int MaxEncounters => vo.maxEncounters;

    public IReadOnlyList<ProvinceProgress> ProvincesProgresses { get; } =
        [.. (vo.provinces ?? []).Select(province => new ProvinceProgress(province, rewards))];
}
