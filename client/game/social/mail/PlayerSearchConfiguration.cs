/*
 * Wires the search for players by name: the controller carries out the command and fires the
 * signals for success and failure, while the model that remembers names is offered through its
 * interface.
 */
namespace Tessary.Client.Game.Social.Mail;

public sealed class PlayerSearchConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PlayerSearchSuccessSignal>().FiredBy<PlayerSearchController>();
        Signal<PlayerSearchFailedSignal>().FiredBy<PlayerSearchController>();
    }

    protected override void BindCommands() =>
        Command<SearchPlayerByNameCommand>().To((PlayerSearchController c) => c.RequestPlayerSearchByName);

    protected override void BindModels() => Model<PlayerSearchModel>().As<IPlayerSearchModel>();

    protected override void BindControllers() => Controller<PlayerSearchController>();
}
