/*
 * Requests the episodic rewards and, in a separate subscription, converts the response and stores
 * it in the model.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Rewards;

public sealed class EpisodicRewardsController(
    IEpisodicRewardsModelSetter model, IDefaultRewardVOConverter converter, IStartupModelDataProvider startup) : QuorController
{
    public void RequestEpisodicRewards() => MessageBus.SendBackendMessage(new RequestEpisodicRewardsServiceGetRewards());

    protected override void SubscribeToBus() => Subscribe<ResponseEpisodicRewardsServiceGetRewards>(response =>
    {
        // A response that comes before startup has been processed is dropped, not kept for later.
        // A null response counts as an empty list.
        if (startup.IsStartupProcessed)
            model.SetRewards([.. (response.ResponseData ?? []).Select(vo => (vo.id, converter.Convert(vo)))]);
    });
}
