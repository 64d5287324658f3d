/*
 * Carries out what the login screen's buttons ask for, by combining the account controller with
 * the Facebook and Apple commands. Actions that would replace a guest account run through
 * WarnGuest, which holds them back until the guest confirms. Logging in with a password and
 * logging out completely first sign the player out of Facebook or Apple, so that no provider login
 * is left beside the new state.
 */
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Core.Phones.Apple;
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>The actions behind the login screen's buttons.</summary>
public sealed class LoginActions(
    IAccountController accountController,
    IAccountModelDataProvider account,
    IAccountModelSetter accountSetter,
    IFacebookService facebook,
    ISingleSignOnDataProvider signOn,
    IOperatingSystemDeprecationService deprecation,
    OpenDialogCommand openDialog,
    PlayWithFacebookCommand playWithFacebook,
    FacebookLogoutCommand facebookLogout,
    FacebookErrorPopup facebookError,
    PlayWithAppleCommand playWithApple,
    SingleSignOnLogoutCommand singleSignOnLogout,
    TrackStartupStepCommand trackStep)
{
    /// <summary>Whether the main button continues with the saved account. If not, the button starts a new account.</summary>
    public bool CanContinue => account.IsAllLoginDataSaved() && !account.DidManuallyLogout();

    public bool HasFacebook => facebook.IsAvailable;

    public bool HasApple => signOn.IsProviderAvailable(SingleSignOnProvider.Apple);

    public void DemandUpdate() =>
        openDialog.Execute(DialogConstants.GenericErrorPopup, OutdatedPopupConfiguration.For(deprecation));

    /// <summary>
    /// Follows the same CanContinue test that LoginMediator uses for the button's label, so change
    /// both together. After a manual logout the saved data is still there, but the button starts a
    /// new player.
    /// </summary>
    public void PlayNow()
    {
        if (CanContinue)
            accountController.Reauthenticate();
        else
            StartNewPlayer();
    }

    /// <summary>
    /// For a guest, neither the account creation nor the tracking happens until the warning is
    /// confirmed.
    /// </summary>
    public void StartNewPlayer() => WarnGuest(() =>
    {
        accountController.CreateNewPlaynowAccount();
        trackStep.Execute(StartupTrackingStep.ClickNewPlayer);
    });

    /// <summary>Logs in with the exact password that was typed, because a password may begin or end with a space.</summary>
    public void LogInWithPassword(string name, string password)
    {
        name = name.Trim();
        // A name of only spaces is trimmed to "", and then the provider logins are kept.
        // MasterLogin is still called with the empty name.
        if (name != "")
            SignOutOfProviders();
        accountController.MasterLogin(name, password, continuePlaying: false);
    }

    public void LogInWithFacebook()
    {
        // Tracked before the warning, so a guest's click counts even if the guest then cancels.
        trackStep.Execute(StartupTrackingStep.ClickFacebookPlayer);
        WarnGuest(() => playWithFacebook.Execute(facebookError.OnFacebookAuthenticationError, false));
    }

    public void LogInWithApple() => playWithApple.Execute(false);

    public void LogOutCompletely()
    {
        SignOutOfProviders();
        accountController.MasterLogout();
    }

    /// <summary>Runs the action. A guest must first confirm that the guest account will be lost.</summary>
    public void WarnGuest(Action followUp)
    {
        if (!account.IsGuest())
        {
            followUp();
            return;
        }

        // Execute only opens the popup, so followUp runs later, from the confirm callback. Cancel
        // has no callback and leaves the guest account untouched.
        openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
            .Create(this._("MOBILE_30|Warning"), this._("MOBILE_30|If you continue you will lose all your progress."))
            .SetOnCancel(this._("Cancel"), null)
            .SetOnConfirm(this._("Continue"), () =>
            {
                // Must come before followUp, which would otherwise start with the guest's
                // credentials still stored.
                accountSetter.ResetCredentials();
                followUp();
            }));
    }

    /// <summary>
    /// Each provider is signed out only if the account uses it, so for a password account or a
    /// guest this does nothing.
    /// </summary>
    private void SignOutOfProviders()
    {
        if (account.IsAuthenticatedWithFacebook())
            facebookLogout.Execute();
        if (account.IsAuthenticatedWithApple())
            singleSignOnLogout.Execute();
    }
}
