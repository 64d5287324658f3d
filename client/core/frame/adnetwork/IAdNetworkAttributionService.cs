namespace Tessary.Client.Core.Frame.AdNetwork;

/// <summary>The system's service that credits ad networks with the installs they bring. Only iOS has one.</summary>
public interface IAdNetworkAttributionService
{
    void RegisterAppForAdNetworkAttribution();
}
