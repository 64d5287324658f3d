/*
 * Keeps the kit configs by id and converts their raw rewards on request. Lookups find nothing
 * until `SetConfigs` has run, and `Invalidate` empties the store again. Converted rewards are not
 * kept, since they depend on the chapter that the caller passes.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards.Kits;

public interface IRewardSelectionKitConfigSetter
{
    void SetConfigs(IEnumerable<RewardSelectionKitVO> configs);
}

public interface IRewardSelectionKitDataProvider
{
    /// <summary>Returns the rewards in the kit, each with the index by which the server knows the reward.</summary>
    IReadOnlyList<(int Index, IReward Reward)> GetChoices(int chapter, string id);

    /// <summary>Like <see cref="GetChoices"/>, but without the indices.</summary>
    IReadOnlyList<IReward> GetRewards(int chapter, string id);

    IRewardSelectionKitConfig? GetConfig(string id);
}

public sealed class RewardSelectionKitModel(Lazy<IChapterBasedRewardVOConverter> converter)
    : InvalidatableModel, IRewardSelectionKitDataProvider, IRewardSelectionKitConfigSetter
{
    private readonly Dictionary<string, IRewardSelectionKitConfig> configs = [];

    public void SetConfigs(IEnumerable<RewardSelectionKitVO> configs)
    {
        // Adds to the existing configs: a row with a known id replaces the old one, and ids that
        // are absent from the new rows stay.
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

        // Entries are converted one by one so that each result keeps the index of its source. If
        // the entry at index 1 yields two rewards, both carry 1; if it yields none, the list goes
        // from 0 to 2.
        return [.. config.Rewards.Index().SelectMany(
            each => converter.Value.ConvertRewards([each.Item], chapter).Select(reward => (each.Index, reward)))];
    }

    public IReadOnlyList<IReward> GetRewards(int chapter, string id) => [.. GetChoices(chapter, id).Select(each => each.Reward)];

    public IRewardSelectionKitConfig? GetConfig(string id) => configs.GetValueOrDefault(id);

    public override void Invalidate() => configs.Clear();
}
