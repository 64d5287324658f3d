using Tessary.Client.Core.Frame.Features;

namespace Tessary.Client.Core.Phones.AdNetwork;

/// <summary>The system's service that credits ad networks with the installs they bring. Only iOS has one.</summary>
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
