namespace Tessary.Client.Core.Content.StaticData.Components;

public sealed class StaticDataHandlerConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<StaticDataHandlerRegistry>().As<IStaticDataHandlerRegistry>();
}
