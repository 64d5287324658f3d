namespace Tessary.Client.Game.City.Views.Flat;

public sealed class CityDisplayConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<CityDisplayChangedSignal>().FiredBy<CityDisplayModel>();
        Signal<InitializedFlatViewModeSignal>().FiredBy<CityDisplayModel>();
        Signal<CreatedFlatViewModeViewsSignal>().FiredBy<CityMapView>();
    }

    protected override void BindCommands() =>
        Command<ToggleFlatViewCommand>().To((CityDisplayModel m) => m.ToggleMoveModeDisplay);

    protected override void BindModels()
    {
        Model<CityDisplayModel>().As<ICityDisplayModelGetter>().As<ICityDisplayModelSetter>().As<ICityDisplayModelDataProvider>();
        Model<FlatViewVisualsDataProvider>().As<IFlatViewVisualsDataProvider>();
    }
}
