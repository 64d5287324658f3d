/*
 * Runs a sign-in as a request to the service that is answered through callbacks. The provider's
 * controller is stored first, then the service is asked to authenticate, and the final callback
 * removes that controller and tells it the result. A successful authentication only saves the
 * provider; the controller hears of success when the signature is verified. Certain failures start
 * one forced attempt instead of being reported. SubscribeToBus has to pass this object to the
 * service before callbacks can arrive.
 */
using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

/// <summary>
/// Signs the player in with a provider, and tells the provider's controller the result. If the sign-in is not possible without
/// the provider's screen, it is repeated once with that screen.
/// </summary>
public sealed class SingleSignOnController(
    ISingleSignOnService service, ISingleSignOnModelSetter setter, ISingleSignOnDataProvider model)
    : QuorController, ISingleSignOnGameCallbacks
{
    /// <summary>
    /// Holds the controllers that still wait for a result. Reporting a result removes the entry, so
    /// a second result for the same provider finds none and is recorded as an exception.
    /// </summary>
    private readonly Dictionary<SingleSignOnProvider, ISsoProviderController> registeredControllers = [];
    /// <summary>
    /// Providers that have used up their automatic retry in the present sign-in. Both failure
    /// callbacks share it: after a retry for SilentSignInNotPossible, a TokenExpired is reported
    /// and not retried.
    /// </summary>
    private readonly HashSet<SingleSignOnProvider> forcedAgain = [];

    public void AuthenticateWithProvider(ISsoProviderController controller, bool force)
    {
        var provider = controller.Provider;
        if (service.IsAuthenticated(provider) || model.IsLoggedInViaSSO())
        {
            ErrorTracking.Log("Sso Login called, although player was still logged in, calling logout first");
            Logout();
        }

        // Stored before the request, so that a callback raised while the service is still in
        // Authenticate finds the controller.
        registeredControllers[provider] = controller;
        forcedAgain.Remove(provider);
        Authenticate(provider, force);
    }

    public void ForceAuthenticateWithProvider(SingleSignOnProvider provider) => Authenticate(provider, force: true);

    public void Logout()
    {
        if (model.IsLoggedInViaSSO())
        {
            ErrorTracking.Log($"SingleSignOnController: Logging out{model.GetLoggedInProvider()}");
            service.SignOut(model.GetLoggedInProvider());
        }

        // Comes last, because it sets the saved provider to None, and SignOut above needs that
        // provider.
        setter.Reset();
    }

    public void OnAuthenticationSuccess(SingleSignOnProvider provider) => setter.SetLoginWithProvider(provider);

    public void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError error)
    {
        // The error code is tested before Add, so other errors do not use up the retry. Add
        // returns false the second time, which ends the loop of failure and retry.
        if (error.ErrorCode is SingleSignOnErrorCode.SilentSignInNotPossible or SingleSignOnErrorCode.CredentialsRevoked
            && forcedAgain.Add(provider))
        {
            ErrorTracking.Log($"Soft Login not possible - code:{error.ErrorCode} - forcing login ");
            ForceAuthenticateWithProvider(provider);
            return;
        }

        Unregister(provider, "OnAuthenticationFailedCalledForUnknownProvider:")?.OnVerificationError(error);
    }

    public void OnVerificationSignatureSuccess(SingleSignOnProvider provider) =>
        Unregister(provider, "OnVerificationSignatureSuccessCalledForUnknownProvider:")?.OnVerificationSuccess();

    public void OnVerificationSignatureFailed(SingleSignOnProvider provider, SingleSignOnError error)
    {
        if (error.ErrorCode == SingleSignOnErrorCode.TokenExpired && forcedAgain.Add(provider))
        {
            ErrorTracking.Log("Apple token is not valid anymore, relogging in with force");
            // Clears the saved login but leaves the controller registered, so the forced attempt
            // can still report to it.
            Logout();
            ForceAuthenticateWithProvider(provider);
            return;
        }

        Unregister(provider, "OnVerificationSignatureFailedCalledForUnknownProvider:")?.OnVerificationError(error);
    }

    public void OnSignedOut(SingleSignOnProvider provider) => setter.Reset();

    protected override void SubscribeToBus()
    {
        service.Init(this);
        setter.SetProviderAvailability(SingleSignOnProvider.Apple, service.IsProviderAvailable(SingleSignOnProvider.Apple));
    }

    private void Authenticate(SingleSignOnProvider provider, bool force)
    {
        ErrorTracking.Log($"SingleSignOnController: Logging in: {provider} force: {force}");
        service.Authenticate(new SingleSignOnConfig(provider, force, RequestSignature: true, RequestEmail: true));
    }

    private ISsoProviderController? Unregister(SingleSignOnProvider provider, string keyIfUnknown)
    {
        if (!registeredControllers.Remove(provider, out var controller))
            ErrorTracking.RecordException(keyIfUnknown, provider.ToString());
        return controller;
    }
}
