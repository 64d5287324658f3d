namespace Tessary.Client.Game.City.Seasons;

[Place(60)]
public sealed class SeasonsConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<SeasonsModel>().As<ISeasonsModelGetter>().As<ISeasonsModelSetter>();
        Model<SeasonsDataProvider>().As<ISeasonsDataProvider>();
        Model<DateTimeProvider>().As<IDateTimeProvider>();
    }

    protected override void BindControllers() => Controller<SeasonsController>();
}
