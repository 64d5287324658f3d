/*
 * Requests the overview of spire rounds and stores the reply in the model. The request returns
 * nothing; data arrives later through the bus subscription.
 */
using Tessary.Client.Core.Api.Services;

namespace Tessary.Client.Game.Spire;

public sealed class SpireRoundsController(ISpireRoundsModelManipulator model) : QuorController
{
    public void GetSpireRoundsOverview() => MessageBus.SendBackendMessage(new RequestSpireRoundsServiceGetOverview());

    protected override void SubscribeToBus() =>
        Subscribe<ResponseSpireRoundsServiceGetOverview>(reply => model.SetSpireRounds(reply.ResponseData));
}
