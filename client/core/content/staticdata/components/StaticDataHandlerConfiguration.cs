/*
 * Binds the handler registry and the handler classes that FeatureParts finds.
 */
namespace Tessary.Client.Core.Content.StaticData.Components;

public sealed class StaticDataHandlerConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<StaticDataHandlerRegistry>().As<IStaticDataHandlerRegistry>();

    protected override void BindControllers()
    {
        // A handler registers itself only when it is injected, so NonLazy creates it without
        // waiting for a request.
        foreach (var handler in FeatureParts.Find<IStaticDataHandler>())
            Container.Bind(handler, handler).NonLazy();
    }
}
