namespace Tessary.Client.Engine.Device.PostProcessing;

public sealed class PostProcessorConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<PostProcessorComponentsUpdatedSignal>().FiredBy<PostProcessViewController>();

    protected override void BindControllers() => Controller<PostProcessViewController>().As<IPostProcessorViewController>();
}
