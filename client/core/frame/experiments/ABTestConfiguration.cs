namespace Tessary.Client.Core.Frame.Experiments;

[Place(67)]
public sealed class ABTestConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() =>
        Model<ABTestsModel>().As<IABTestsDataProvider>().As<IABTestsModelSetter>(onlyFor: typeof(ABTestController));

    protected override void BindControllers() => Controller<ABTestController>();
}
