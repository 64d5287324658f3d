namespace Tessary.Client.Core.Phones.AdNetwork;

/// <summary>
/// The operating system's service that tells an ad network when a player has installed the game because of an ad. Only iOS has
/// such a service.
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
