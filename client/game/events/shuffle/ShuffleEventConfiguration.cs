/*
 * Connects the shuffle event's parts: ShuffleEventController carries out the commands, while
 * ShuffleEventModel holds the board and fires the signal that tells the views to redraw.
 */
namespace Tessary.Client.Game.Events.Shuffle;

public sealed class ShuffleEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<ShuffleEventUpdatedSignal>().FiredBy<ShuffleEventModel>();

    protected override void BindCommands()
    {
        Command<OpenShufflePackageCommand>().To((ShuffleEventController c) => c.SendOpenPackage);
        Command<GetShuffleEventOverviewCommand>().To((ShuffleEventController c) => c.GetShuffleEventOverview);
        Command<ShuffleEventDoShuffleCommand>().To((ShuffleEventController c) => c.Shuffle);
    }

    protected override void BindModels()
    {
        // One model is bound under two interfaces. The writing one is limited to the controller,
        // so that other classes can read the board but not change it.
        Model<ShuffleEventModel>().As<IShuffleEventDataProvider>()
            .As<IShuffleEventManipulator>(onlyFor: typeof(ShuffleEventController));
        Model<ShuffleEventSpriteResolver>().As<IShuffleEventSpriteResolver>();
    }
}
