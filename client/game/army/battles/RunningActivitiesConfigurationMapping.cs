namespace Tessary.Client.Game.Army.Battles;

public sealed class RunningActivitiesConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindModels() =>
        Model<RunningActivitiesModel>().As<IRunningActivitiesModelDataProvider>().As<IRunningActivitiesModelManipulator>();

    protected override void BindControllers() => Controller<RunningActivitiesController>();
}
