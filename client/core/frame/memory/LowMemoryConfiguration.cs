/*
 * Binds the low memory model for readers as ILowMemoryDataProvider. Only LowMemoryController may
 * ask for the class itself, which can count warnings.
 */
namespace Tessary.Client.Core.Frame.Memory;

public sealed class LowMemoryConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<LowMemorySignal>().FiredBy<LowMemoryController>();

    protected override void BindModels() =>
        Model<LowMemoryModel>().As<ILowMemoryDataProvider>().AsSelf(onlyFor: typeof(LowMemoryController));

    protected override void BindControllers() => Controller<LowMemoryController>();
}
