using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards.Kits;

public interface IRewardSelectionKitConfigSetter
{
    void SetConfigs(IEnumerable<RewardSelectionKitVO> configs);
}

public interface IRewardSelectionKitDataProvider
{
    /// <summary>
    /// The rewards with their positions in the kit, which the server expects in the request. Empty, and reported, for an unknown
    /// kit.
    /// </summary>
    IReadOnlyList<(int Index, IReward Reward)> GetChoices(int chapter, string id);

    /// <inheritdoc cref="GetChoices"/>
    IReadOnlyList<IReward> GetRewards(int chapter, string id);

    IRewardSelectionKitConfig? GetConfig(string id);
}

public sealed class RewardSelectionKitModel(Lazy<IChapterBasedRewardVOConverter> converter)
    : InvalidatableModel, IRewardSelectionKitDataProvider, IRewardSelectionKitConfigSetter
{
    private readonly Dictionary<string, IRewardSelectionKitConfig> configs = [];

    public void SetConfigs(IEnumerable<RewardSelectionKitVO> configs)
    {
        foreach (var vo in configs)
            this.configs[vo.id] = new RewardSelectionKitConfig(vo);
    }

    public IReadOnlyList<(int Index, IReward Reward)> GetChoices(int chapter, string id)
    {
        if (GetConfig(id) is not { } config)
        {
            ErrorTracking.RecordException("RSKWithIdNotFound", $"Could not find RSK with id '{id}'");
            return [];
        }

        return [.. config.Rewards.Index().SelectMany(
            each => converter.Value.ConvertRewards([each.Item], chapter).Select(reward => (each.Index, reward)))];
    }

    public IReadOnlyList<IReward> GetRewards(int chapter, string id) => [.. GetChoices(chapter, id).Select(each => each.Reward)];

    public IRewardSelectionKitConfig? GetConfig(string id) => configs.GetValueOrDefault(id);

    public override void Invalidate() => configs.Clear();
}
