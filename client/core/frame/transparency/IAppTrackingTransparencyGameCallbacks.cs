/*
 * Receives the answer to the prompt, possibly before the request has returned.
 */
namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyGameCallbacks
{
    void OnRequestTrackingAuthorizationResponded(AppTrackingTransparencyStatus status);
}
