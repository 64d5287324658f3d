/*
 * Requests the registration with ad networks during initialization on iOS, and does nothing on
 * other platforms.
 */
namespace Tessary.Client.Core.Frame.Attribution;

public sealed class AppNetworkAttributionRegistration(RegisterAppForAdNetworkAttributionCommand register) : IInitializable
{
    public void Initialize()
    {
        if (BuildDefines.IsIOS)
            register.Execute();
    }
}
