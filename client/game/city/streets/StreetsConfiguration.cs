namespace Tessary.Client.Game.City.Streets;

public sealed class StreetsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<OwnStreetsChangedSignal>().FiredBy<OwnStreetModel>();
        Signal<ScheduledStreetsChangedSignal>().FiredBy<ScheduledStreetsModel>();
        Signal<ScheduledStreetAddedSignal>().FiredBy<ScheduledStreetsModel>();
        Signal<ScheduledStreetRemovedSignal>().FiredBy<ScheduledStreetsModel>();
    }

    protected override void BindCommands()
    {
        Command<ScheduleStreetCommand>().To((PlaceStreetsController c) => c.ScheduleStreet);
        Command<RevertLastScheduledStreetCommand>().To((PlaceStreetsController c) => c.RevertStreet);
        Command<RevertAllScheduledStreetsCommand>().To((PlaceStreetsController c) => c.RevertAllStreets);
        Command<CityMapPlaceScheduledStreetsCommand>().To((PlaceStreetsController c) => c.PlaceScheduledStreets);
        Command<CityMapPlaceScheduledStreetsFromInventoryCommand>()
            .To((PlaceStreetsController c) => c.PlaceScheduledStreetsFromInventory);
    }

    protected override void BindModels()
    {
        Model<CitySpriteResolver>().As<ICitySpriteResolver>();
        Model<OwnStreetDataProvider>().As<IOwnStreetDataProvider>();
        Model<StreetBuildChecker>().AsSelf();
        Model<OwnStreetModel>().As<IOwnStreetsModel>(onlyFor: typeof(OwnStreetDataProvider)).As<IOwnStreetsModelSetter>();
        Model<ScheduledStreetsModel>()
            .As<IScheduledStreetsModel>(onlyFor: typeof(OwnStreetDataProvider)).As<IScheduledStreetsModelSetter>();
    }

    protected override void BindControllers() => Controller<OwnStreetsController>();
}
