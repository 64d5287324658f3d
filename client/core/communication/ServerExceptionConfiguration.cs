/*
 * Binds the signal for soft game exceptions together with the controller that fires it.
 */
namespace Tessary.Client.Core.Communication;

public sealed class ServerExceptionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<SoftGameExceptionSignal>();

    protected override void BindControllers() => Controller<ServerExceptionController>();
}
