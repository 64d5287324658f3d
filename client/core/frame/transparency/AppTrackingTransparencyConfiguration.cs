/*
 * Binds the request for tracking consent and the status queries to classes for a system without a
 * prompt, so a request ends in the opening-failed signal.
 */
namespace Tessary.Client.Core.Frame.Transparency;

public sealed class AppTrackingTransparencyConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<RequestTrackingAuthorizationCommand>().To((AppTrackingTransparencyController c) => c.RequestTrackingAuthorization);

    protected override void BindModels() => Model<AppTrackingTransparencyDataProvider>().As<IAppTrackingTransparencyDataProvider>();
}
