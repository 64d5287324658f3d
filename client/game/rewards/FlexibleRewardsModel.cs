/*
 * Stores a list of rewards for each flexible reward id and picks the entry that fits a chapter.
 * SetRewards has to run before the first lookup, and again after Invalidate, or lookups are
 * reported and return null.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Rewards;

/// <summary>A flexible reward can be different in each chapter.</summary>
public interface IFlexibleRewardsDataProvider
{
    /// <summary>Returns the reward for the player's current chapter.</summary>
    RewardVO? GetReward(string id);

    /// <summary>
    /// Chapters count from 1, and one outside the list gets the nearest entry.
    /// </summary>
    RewardVO? GetReward(string id, int chapter);
}

public interface IFlexibleRewardsModelSetter
{
    void SetRewards(IEnumerable<FlexibleRewardContainerVO> rewards);
}

public sealed class FlexibleRewardsModel(IOwnPlayerModelDataProvider ownPlayer)
    : InvalidatableModel, IFlexibleRewardsDataProvider, IFlexibleRewardsModelSetter
{
    private readonly Dictionary<string, List<RewardVO>> containers = [];

    /// <summary>
    /// Replaces the list of each given id and leaves other ids as they are. If an id comes twice,
    /// the later list stays. A null list is stored as an empty one, which GetReward treats like an
    /// unknown id.
    /// </summary>
    public void SetRewards(IEnumerable<FlexibleRewardContainerVO> rewards)
    {
        foreach (var container in rewards)
            containers[container.id] = container.rewards ?? [];
    }

    public RewardVO? GetReward(string id) => GetReward(id, ownPlayer.TechnologySectionIndex);

    public RewardVO? GetReward(string id, int chapter)
    {
        if (!containers.TryGetValue(id, out var rewards) || rewards.Count == 0)
        {
            ErrorTracking.RecordException("UnableToResolveFlexibleReward", $"Unable to resolve flexible reward for {id}");
            return null;
        }

        // With three entries, chapter 2 gives index 1, chapter 0 gives 0 and chapter 7 gives 2. An
        // empty list must be ruled out first, since Math.Clamp throws if the maximum is below the
        // minimum.
        var entry = rewards[Math.Clamp(chapter - 1, 0, rewards.Count - 1)];
        // Returns a new record, so changing its fields leaves the stored entry as it is. Only the
        // fields listed here are carried over.
        return new RewardVO
        {
            id = entry.id,
            type = entry.type,
            subType = entry.subType,
            amount = entry.amount,
            buildingId = entry.buildingId,
        };
    }

    public override void Invalidate() => containers.Clear();
}
