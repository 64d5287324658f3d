namespace Tessary.Client.Game.Resources.BasicValues;

[Place(39)]
public sealed class BasicValuesConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<BasicValuesModel>().As<IBasicValuesModelGetter>().As<IBasicValuesModelSetter>()
            .FilledBy<BasicValuesStaticDataController>();
        Model<BasicValuesModelDataProvider>().As<IBasicValuesModelDataProvider>();
    }
}
