/*
 * Converts a reward into an object that describes it, by double dispatch. ApplyReward passes this
 * receiver to the reward's ApplyOn, which calls back a method here, and that method stores its
 * argument or a new wrapper in the result field. Calls share that field, so one conversion must
 * end before the next begins; if a reward calls back more than once, the last call wins.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Model.Resources.Infos;

public sealed class ResourceInfoRewardReceiver : IResourceInfoRewardReceiver, IRewardReceiver
{
    private object? result;

    public object? ApplyReward(IReward? reward)
    {
        // Without this reset, a reward that calls nothing back would return the previous reward's
        // object and go unreported.
        result = null;
        reward?.ApplyOn(this);
        if (reward is not null && result is null)
            ErrorTracking.RecordException("Reward to ResourceInfo conversion failed:", reward.Type ?? "");
        return result;
    }

    public void ReceiveDailyResource(ReceiveDailyResourceReward reward) => result = reward;

    public void ReceiveItem(ReceiveItemReward reward) => result = reward;

    public void ReceiveResource(Resource resource) => result = resource;

    public void ReceiveBuilding(ReceiveBuildingReward reward) => result = reward;

    public void UnlockPortrait(IPortraitConfig portrait) => result = portrait;

    public void ReceiveWeightedReward(IWeightedReward reward) => result = reward;

    /// <summary>
    /// Applies the inner reward to this same receiver, so the result describes the content and not
    /// the episodic wrapper.
    /// </summary>
    public void ReceiveEpisodicReward(IEpisodicReward reward) => reward.Reward.ApplyOn(this);

    public void ReceiveFeatureTokenReward(FeatureToken token) => result = new ReceiveFeatureTokenReward(token);

    public void ReceiveFellowshipXpReward(int amount) => result = new ReceiveFellowshipExperienceReward(amount);

    public void ReceiveRewardSelectionKitReward(int chapter, string id, int amount) =>
        result = new ReceiveRewardSelectionKitReward(chapter, id, amount);

    public void ReceiveGeneratedMergeable(string mergeableId, int amount) =>
        result = new ReceiveGeneratedMergeable(mergeableId, amount);
}
