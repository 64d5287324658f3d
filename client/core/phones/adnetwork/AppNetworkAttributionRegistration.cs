/*
 * Runs the registration command on iPhones during initialization; the controller behind the
 * command then decides whether the service is called.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.AdNetwork;

public sealed class AppNetworkAttributionRegistration(
    IPlatformDataProvider platform, RegisterAppForAdNetworkAttributionCommand register) : IInitializable
{
    public void Initialize()
    {
        if (platform.GetRuntimePlatform() == RuntimePlatform.IPhone)
            register.Execute();
    }
}
