/*
 * Connects the parts of the help feature: its commands run methods of AWHelpController, and
 * AWHelpModel is offered through one interface for reading and one for changing.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Help;

public sealed class AWHelpConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<AWHelpModelPlayerAssignedSignal>();
        Signal<AwHelpOtherPlayerModelChangedSignal>();
        Signal<AwHelpOtherPlayerModelInvalidatedSignal>();
    }

    protected override void BindCommands()
    {
        Command<DisplayAWHelpOptionCommand>().To((AWHelpController c) => c.DisplayOtherPlayersAWHelpOption);
        Command<ReloadAWHelpOtherPlayerModelCommand>().To((AWHelpController c) => c.ReloadOtherPlayerModel);
        Command<DisplayOtherPlayersAWCommand>().To((AWHelpController c) => c.DisplayOtherPlayersAW);
    }

    protected override void BindModels()
    {
        // Only AWHelpModel may receive this model directly. Other classes go through
        // GetCurrentPlayer, which returns null while nobody is being helped.
        Model<AWHelpOtherPlayerModel>().As<IAWHelpOtherPlayerModel>(onlyFor: typeof(AWHelpModel));
        Model<AWHelpModel>().As<IAWHelpModelDataProvider>().As<IAWHelpModelManipulator>();
    }

    protected override void BindControllers()
    {
        Controller<AWHelpController>().As<IAWHelpController>();
        // Needs no interface, because it acts through the signals to which it subscribes in its
        // constructor.
        Controller<AWHelpMediator>();
    }
}
