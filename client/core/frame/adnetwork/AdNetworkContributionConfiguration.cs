/*
 * Binds the registration command to the controller method that handles it, and supplies the
 * logging mock wherever the attribution service interface is requested.
 */
namespace Tessary.Client.Core.Frame.AdNetwork;

[Place(141)]
public sealed class AdNetworkContributionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<RegisterAppForAdNetworkAttributionCommand>()
        .To((AdNetworkContributionController c) => c.RegisterAppForAdNetworkAttribution);

    protected override void BindModels() => Model<AdNetworkAttributionServiceMock>().As<IAdNetworkAttributionService>();
}
