/*
 * Connects the rounds model to the server and to its readers. The command makes the controller
 * send a request; the reply arrives separately on the message bus and goes into the model, which
 * then fires SpireRoundsUpdatedSignal.
 */
using Tessary.Api.Services;

namespace Tessary.Client.Game.Spire.Rounds;

public sealed class SpireRoundsController(ISpireRoundsModelManipulator model) : QuorController
{
    /// <summary>
    /// Returns before there is an answer, so callers must wait for the signal to see new rounds.
    /// </summary>
    public void GetSpireRoundsOverview() => MessageBus.SendBackendMessage(new RequestSpireRoundsServiceGetOverview());

    protected override void SubscribeToBus() =>
        Subscribe<ResponseSpireRoundsServiceGetOverview>(reply => model.SetSpireRounds(reply.ResponseData));
}

public sealed class SpireRoundsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<SpireRoundsUpdatedSignal>().FiredBy<SpireRoundsModel>();

    protected override void BindCommands() =>
        Command<GetSpireRoundsOverviewCommand>().To((SpireRoundsController c) => c.GetSpireRoundsOverview);

    protected override void BindModels()
    {
        // Only the controller gets the interface that can replace the rounds; other classes read
        // them.
        Model<SpireRoundsModel>()
            .As<ISpireRoundsModelGetter>().As<ISpireRoundsModelManipulator>(onlyFor: typeof(SpireRoundsController));
        Model<SpireRoundsDataProvider>().As<ISpireRoundsDataProvider>();
    }

    protected override void BindControllers() => Controller<SpireRoundsController>();
}
