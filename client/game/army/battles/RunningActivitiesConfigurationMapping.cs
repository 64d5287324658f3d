namespace Tessary.Client.Game.Army.Battles;

/// <summary>Asks the player whether to continue an unfinished battle or negotiation in the spire.</summary>
public sealed class AskWhetherToGoOnCommand : Command;

public sealed class RunningActivitiesConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindModels() =>
        Model<RunningActivitiesModel>().As<IRunningActivitiesModelDataProvider>().As<IRunningActivitiesModelManipulator>();

    protected override void BindCommands() =>
        Command<AskWhetherToGoOnCommand>().To((RunningActivitiesController c) => c.AskWhetherToGoOn);

    protected override void BindControllers() => Controller<RunningActivitiesController>();
}
