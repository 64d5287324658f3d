/*
 * Logs a player into the market with an Apple account. If the identity is still valid,
 * PlayWithApple sends the login request at once; otherwise it starts the sign-in with this
 * controller as the receiver, and one of the two verification callbacks continues. A cancelled
 * sign-in, a closed error popup and a login given up by the base class all sign out of Apple.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Phones.Apple;

public sealed class PlayWithAppleController(
    AppleIdentity identity,
    SingleSignOnLoginCommand signIn,
    SingleSignOnLogoutCommand signOut,
    OpenGenericErrorPopupCommand openErrorPopup)
    : PlayWithSsoController(Call, LoginType.Apple), ISsoProviderController
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/login-apple", "Apple StatusCode", "Apple login with unexpected StatusCode: {0}",
        "Apple Login", "Apple login. Error response: {0}");

    public SingleSignOnProvider Provider => SingleSignOnProvider.Apple;

    public void PlayWithApple(bool continuePlaying)
    {
        // Stored before the branch, because OnVerificationSuccess receives no arguments and could
        // not pass the flag on.
        ContinuePlaying = continuePlaying;
        TrackEvent.Execute(AttributionEventType.AppleLoginConfirm);
        ErrorTracking.Log("Plays with Apple");
        ErrorTracking.Log(identity.IsValid ? "Player is already logged in with Apple" : "Player needs log in with Apple");
        if (identity.IsValid)
            OnVerificationSuccess();
        else
            signIn.Execute(this, true);
    }

    public void OnVerificationSuccess() => SendHttpRequest(
        new MobileMasterAppleLoginRequestVO { token = identity.Token, email = identity.Email, subId = identity.Subject },
        null,
        SocialRequests.Settings);

    public void OnVerificationError(SingleSignOnError error)
    {
        if (error.ErrorCode == SingleSignOnErrorCode.Cancelled)
        {
            // Cancelling is the player's own choice, so nothing is logged or shown, but the same
            // clean-up runs as after the error popup.
            OnPopupClosed();
            return;
        }

        AppleIdentity.LogFailure(error);
        openErrorPopup.Execute(new AppleSignOnErrorPopupConfiguration(error, OnPopupClosed));
    }

    protected override void OnGaveUp(IError error, object? param)
    {
        ErrorTracking.Log($"Backend Apple Login failed: {error.GetLogMessage()} ");
        // Without signing out, the identity could stay valid and the next attempt would send the
        // rejected login again.
        signOut.Execute();
        base.OnGaveUp(error, param);
    }

    private void OnPopupClosed()
    {
        signOut.Execute();
        // Only the automatic login is left for the login state; from any other state the player
        // stays where the attempt began.
        if (CurrentGameStateId == GameStateId.AutomaticLogin)
            OpenGameState.Execute(GameStateId.Login);
    }
}
