using Tessary.Client.Core.Frame.Features;

namespace Tessary.Client.Core.Phones.AdNetwork;

/// <summary>
/// The system's service that tells ad networks which installations their ads have led to. Only iOS has such a service.
/// </summary>
public interface IAdNetworkAttributionService
{
    void RegisterAppForAdNetworkAttribution();
}

public sealed class AdNetworkAttributionServiceMock : IAdNetworkAttributionService
{
    public void RegisterAppForAdNetworkAttribution() => Log.Info("Called RegisterAppForAdNetworkAttribution");
}

public sealed class AdNetworkContributionConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() => Command<RegisterAppForAdNetworkAttributionCommand>()
        .To((AdNetworkContributionController c) => c.RegisterAppForAdNetworkAttribution);

    protected override void BindModels() => Model<AdNetworkAttributionServiceMock>().As<IAdNetworkAttributionService>();
}
