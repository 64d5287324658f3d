namespace Tessary.Client.Game.City.Views.Inhabitants;

[Place(53)]
public sealed class StreetNPCConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<ShownCity>().As<IInhabitedCity>();
        Model<StreetNpcModel>()
            .As<IStreetNPCModelDataProvider>().As<IStreetNPCModelSetter>(onlyFor: typeof(StreetNPCConfigController))
            .FilledBy<StreetNPCConfigController>();
    }
}
