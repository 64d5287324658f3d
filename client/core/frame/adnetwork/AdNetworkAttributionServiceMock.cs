/*
 * Fulfils the registration with ad networks by only writing a log line, so nothing is registered.
 */
namespace Tessary.Client.Core.Frame.AdNetwork;

public sealed class AdNetworkAttributionServiceMock : IAdNetworkAttributionService
{
    public void RegisterAppForAdNetworkAttribution() => Log.Info("Called RegisterAppForAdNetworkAttribution");
}
