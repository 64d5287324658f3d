/*
 * Shows an error message with two ways out. UpdateUIWithData fills in the text, and the buttons
 * call Retry or Logout by way of the Callable attribute, so neither method has a caller in the
 * code.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Core.Accounts.Maintenance;

/// <summary>Offers to repeat the requests that the server has not answered, or to log out.</summary>
public sealed class RetryPopupContentMediator : AbstractContent<IError?>
{
    [Wired] private readonly Text errorText = null!;

    [Inject] private readonly RetryAllPendingRequestsCommand retryAll = null!;
    [Inject] private readonly IAccountController accountController = null!;

    /// <summary>
    /// The general text appears both when there is no error object and when the error has no
    /// message.
    /// </summary>
    protected override void UpdateUIWithData(IError? data) =>
        errorText.Text = data?.GetUserMessage() ?? this._("Something went wrong. Please try again later.");

    [Callable]
    private void Retry()
    {
        retryAll.Execute();
        Close();
    }

    [Callable]
    private void Logout()
    {
        ErrorTracking.Log("Player got a retry popup and pressed logout");
        accountController.WorldLogout(switchToLoginScreen: true);
    }
}
