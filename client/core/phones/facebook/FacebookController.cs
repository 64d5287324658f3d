/*
 * Takes a sign-in from the request to the saved token. AuthenticateToFacebook initialises the
 * service if necessary, LogIn starts the login, and SaveToken checks the result and writes it to
 * the model. The flag isLoggingIn is set during this whole path, so each way out has to clear it,
 * or later sign-ins would be ignored.
 */
namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>Signs the player in with Facebook on this device, one sign-in at a time, and saves the token.</summary>
public sealed class FacebookController(
    IFacebookService service,
    IFacebookLogin loginImplementation,
    IFacebookModelSetter model,
    FacebookLoggedOutSignal.Trigger loggedOut)
    : QuorController
{
    internal static readonly string[] Permissions = ["public_profile", "email"];

    private static readonly TimeSpan AuthenticationTokenExpiration = TimeSpan.FromHours(1);

    private bool isLoggingIn;

    public void AuthenticateToFacebook(Action? onSuccess, LoginErrorCallback onError)
    {
        // A request during a running sign-in is dropped, and neither of its callbacks runs.
        if (isLoggingIn)
            return;
        ErrorTracking.Log("Authenticates with Facebook");
        isLoggingIn = true;
        if (service.IsInitialized)
            LogIn(onSuccess, onError);
        else
            service.Init(() => LogIn(onSuccess, onError));
    }

    public void FacebookLogout()
    {
        // The signal goes out while the token is still saved.
        loggedOut.Fire();
        model.Reset();
    }

    private void LogIn(Action? onSuccess, LoginErrorCallback onError)
    {
        // Init calls back after a failure too, so the state is checked again. With
        // DummyFacebookService, each sign-in ends here.
        if (!service.IsInitialized)
        {
            isLoggingIn = false;
            onError("Failed to initialize Facebook");
            return;
        }

        service.ActivateApp();
        // Ends an earlier session, so that IsLoggedIn in SaveToken tells about this login and not
        // about a former one.
        service.LogOut();
        loginImplementation.Login(result =>
        {
            // Cleared before the callbacks, so that they can start a new sign-in.
            isLoggingIn = false;
            // A result that is cancelled but also has an error counts as a failure, and the error
            // is reported.
            if (result.Cancelled && string.IsNullOrEmpty(result.Error))
                ErrorTracking.Log("Canceled Facebook authentication");
            else if (SaveToken(result) is { } problem)
                onError(problem);
            else
                onSuccess?.Invoke();
        });
    }

    /// <returns>The reason why no token was saved, or null after a success.</returns>
    private string? SaveToken(FacebookLoginResult result)
    {
        if (!string.IsNullOrEmpty(result.Error))
        {
            service.LogOut();
            model.Reset();
            return result.Error;
        }

        if (!service.IsLoggedIn)
            return "Facebook user was not logged in";
        // The order matters, because a result can hold both tokens. The authentication token is
        // taken only if its nonce belongs to the current limited login, otherwise the access token
        // is used. The default case is left for an authentication token with another nonce and no
        // access token.
        switch (result)
        {
            case { AuthenticationToken: var (token, nonce) } when loginImplementation.IsLimitedNonce(nonce):
                model.Token = token;
                // This token comes without an expiry date, so it counts as valid for an hour: a
                // sign-in at 10:00 expires at 11:00.
                model.AccessTokenExpireDate = GameClock.UtcNow + AuthenticationTokenExpiration;
                model.IsLimitedLogin = true;
                return null;
            case { AccessToken: var (token, expiry) }:
                model.Token = token;
                model.AccessTokenExpireDate = expiry;
                model.IsLimitedLogin = false;
                return null;
            case { AuthenticationToken: null }:
                return "Facebook - no token provided";
            default:
                ErrorTracking.RecordException("NoAccessToken", "There was no access token provided for FB login");
                return "Facebook - no access token";
        }
    }
}
