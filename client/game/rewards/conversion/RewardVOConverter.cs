using Tessary.Api.Records;

namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>Converts the server's reward records. Reports an error for a record of an unknown type, and leaves it out.</summary>
public interface IRewardVOConverter
{
    IReward? Convert(RewardVO? vo);

    List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos);

    /// <param name="includeTypes">If given, converts only these types and ignores <paramref name="excludeTypes"/>.</param>
    IRewardSet ConvertRewardsToSet(
        IEnumerable<RewardVO>? rewardVos, IReadOnlyCollection<string>? includeTypes = null,
        IReadOnlyCollection<string>? excludeTypes = null);
}

/// <summary>Subclasses call <see cref="Map{TVo}"/> for each type of reward that they can convert.</summary>
public abstract class RewardVOConverter : IRewardVOConverter
{
    private readonly List<MapItem> mapList = [];

    public IReward? Convert(RewardVO? vo)
    {
        if (vo is null)
            return null;
        if (mapList.Find(item => item.Fits(vo)) is { } fitting)
            return fitting.Convert(vo) is { } reward ? reward with { Type = vo.type, SubType = vo.subType } : null;
        ErrorTracking.RecordException(
            "RewardMappingNotFound", $"For VO: {vo.GetType().Name}, Type: {vo.type} mapping is not found");
        return null;
    }

    public List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos) =>
        [.. rewardVos?.Select(Convert).OfType<IReward>() ?? []];

    public IRewardSet ConvertRewardsToSet(
        IEnumerable<RewardVO>? rewardVos, IReadOnlyCollection<string>? includeTypes = null,
        IReadOnlyCollection<string>? excludeTypes = null)
    {
        var wanted = rewardVos?.Where(vo => includeTypes?.Contains(vo.type) ?? excludeTypes?.Contains(vo.type) != true);
        return new RewardSet(ConvertRewards(wanted));
    }

    /// <summary>Registers a converter for one type of reward.</summary>
    protected void Map<TVo>(string rewardType, Func<TVo, AbstractReward?> converter) where TVo : RewardVO => mapList.Add(
        new MapItem(vo => vo is TVo && vo.type == rewardType, vo => converter((TVo)vo)));

    /// <summary>Returns <paramref name="found"/>. Reports an error if <paramref name="found"/> is null.</summary>
    protected static T? Known<T>(T? found, RewardVO vo, string? name) where T : class
    {
        if (found is null)
            ErrorTracking.RecordException("RewardContentNotFound", $"There is no '{name}' for a reward of type {vo.type}");
        return found;
    }

    private sealed record MapItem(Predicate<RewardVO> Fits, Func<RewardVO, AbstractReward?> Convert);
}
