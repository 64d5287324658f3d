/*
 * Receives rewards by double dispatch: a reward's ApplyOn calls the method that fits it, so code
 * that handles rewards needs no type checks. Some methods get the whole reward, others only its
 * content, such as the resource or the amount.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards;

public interface IRewardReceiver
{
    void ReceiveDailyResource(ReceiveDailyResourceReward reward);

    void ReceiveItem(ReceiveItemReward reward);

    void ReceiveResource(Resource resource);

    void ReceiveBuilding(ReceiveBuildingReward reward);

    void UnlockPortrait(IPortraitConfig portrait);

    void ReceiveWeightedReward(IWeightedReward reward);

    void ReceiveEpisodicReward(IEpisodicReward reward);

    void ReceiveFeatureTokenReward(FeatureToken token);

    void ReceiveFellowshipXpReward(int amount);

    void ReceiveRewardSelectionKitReward(int chapter, string id, int amount);

    void ReceiveGeneratedMergeable(string mergeableId, int amount);
}
