/*
 * Simulates a sign-in with a popup and answers through the same callback as a real service.
 * Confirming sets IsLoggedIn and returns an access token, while cancelling returns a result marked
 * as cancelled. Both login methods take this path.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>
/// Stands in for Facebook in development builds. The player only confirms a popup, without a password, and always gets the same
/// identity on this installation.
/// </summary>
public sealed class LocalSignInService(OpenDialogCommand openDialog) : IFacebookService
{
    public bool IsAvailable => true;

    public bool IsInitialized => true;

    public bool IsLoggedIn { get; private set; }

    public void Init(Action onComplete) => onComplete();

    public void ActivateApp()
    {
    }

    public void LogOut() => IsLoggedIn = false;

    public void LogInWithReadPermissions(IReadOnlyList<string> permissions, Action<FacebookLoginResult> callback) =>
        openDialog.Execute(DialogConstants.ConfirmationPopup, new ConfirmationPopupParam(
            this._("Test sign-in"),
            this._("This stands in for an outside sign-in. No password is asked for, and nothing leaves this computer."))
        {
            ConfirmText = this._("Continue"),
            OnConfirm = () =>
            {
                // Has to be set before the callback, because FacebookController checks IsLoggedIn
                // inside it and would otherwise report an error.
                IsLoggedIn = true;
                // With DateTime.MaxValue as its expiry date, the token stays valid until it is
                // reset or replaced.
                callback(new FacebookLoginResult { AccessToken = ($"local-{InstallIdHelper.InstallId}", DateTime.MaxValue) });
            },
            OnCancel = () => callback(new FacebookLoginResult { Cancelled = true }),
        });

    /// <summary>
    /// The limit and the nonce are ignored. As the result holds only an access token,
    /// FacebookController saves it as a regular login.
    /// </summary>
    public void LoginWithTrackingPreference(
        bool isLimited, IReadOnlyList<string> permissions, string nonce, Action<FacebookLoginResult> callback) =>
        LogInWithReadPermissions(permissions, callback);
}
