namespace Tessary.Client.Game.City.Views.Inhabitants;

public sealed class StreetNPCConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<OwnInhabitedCity>().As<IInhabitedCity>();
        Model<StreetNpcModel>()
            .As<IStreetNPCModelDataProvider>().As<IStreetNPCModelSetter>(onlyFor: typeof(StreetNPCConfigController))
            .FilledBy<StreetNPCConfigController>();
    }
}
