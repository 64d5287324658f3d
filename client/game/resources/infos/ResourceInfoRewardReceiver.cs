/*
 * Finds out what a reward contains by letting it run against a receiver that only records.
 * ApplyReward clears the result, the reward calls back one of the overrides, and the stored value
 * is returned.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceInfoRewardReceiver
{
    /// <summary>Returns what the reward contains. Does not give it to the player.</summary>
    object? ApplyReward(IReward? reward);
}

public sealed class ResourceInfoRewardReceiver : RewardReceiver, IResourceInfoRewardReceiver
{
    /// <summary>
    /// Shared by all overrides, so one instance can handle only one reward at a time, and a second
    /// callback would overwrite the first.
    /// </summary>
    private object? result;

    public object? ApplyReward(IReward? reward)
    {
        // Without this reset, a reward that triggers none of the overrides would return the
        // previous reward's content and go unreported.
        result = null;
        reward?.ApplyOn(this);
        if (reward is not null && result is null)
            ErrorTracking.RecordException("Reward to ResourceInfo conversion failed:", reward.Type ?? "");
        return result;
    }

    public override void ReceiveDailyResource(ReceiveDailyResourceReward reward) => result = reward;

    public override void ReceiveItem(ReceiveItemReward reward) => result = reward;

    public override void ReceiveResource(Resource resource) => result = resource;

    public override void ReceiveBuilding(ReceiveBuildingReward reward) => result = reward;

    public override void UnlockPortrait(IPortraitConfig portrait) => result = portrait;

    public override void ReceiveWeightedReward(IWeightedReward reward) => result = reward;

    /// <summary>
    /// Applies the inner reward to this same receiver, so the result is the inner content, not the
    /// wrapper.
    /// </summary>
    public override void ReceiveEpisodicReward(IEpisodicReward reward) => reward.Reward?.ApplyOn(this);

    /// <summary>
    /// The callback delivers a bare token; wrapping it gives RewardResourceInfoFactory a type to
    /// match on.
    /// </summary>
    public override void ReceiveFeatureTokenReward(FeatureToken token) => result = new ReceiveFeatureTokenReward(token);

    public override void ReceiveFellowshipXpReward(int amount) => result = new ReceiveFellowshipExperienceReward(amount);

    public override void ReceiveRewardSelectionKitReward(int chapter, string id, int amount) =>
        result = new ReceiveRewardSelectionKitReward(chapter, id, amount);

    public override void ReceiveGeneratedMergeable(string mergeableId, int amount) =>
        result = new ReceiveGeneratedMergeable(amount, mergeableId);
}
