namespace Tessary.Client.Core.Frame.AdNetwork;

public sealed class AdNetworkContributionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<RegisterAppForAdNetworkAttributionCommand>()
        .To((AdNetworkContributionController c) => c.RegisterAppForAdNetworkAttribution);

    protected override void BindModels() => Model<AdNetworkAttributionServiceMock>().As<IAdNetworkAttributionService>();
}
