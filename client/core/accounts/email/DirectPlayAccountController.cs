using Tessary.Api.Services;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>
/// Registers guests with an e-mail address and a password. Also sends the requests that change or confirm the address.
/// </summary>
public sealed class DirectPlayAccountController(
    IAccountModelSetter account,
    AccountEmailChangedSignal.Trigger emailChanged,
    AccountActivationEmailSignal.Trigger activationSent,
    AccountResendConfirmationEmailSignal.Trigger confirmationSent,
    GuestFinishRegistrationCommand finishRegistration) : QuorController
{
    // Saves the password only after the server has accepted it. A refused password would lock the guest out.
    public void RegisterDirectPlayAccount(string email, string password, bool hasAcceptedEmails) => Ask(
        new RequestMobileServiceConvertGuest(email, password, hasAcceptedEmails),
        response =>
        {
            if (!response.ResponseData)
                return;
            account.RegisterGuestUser(password);
            finishRegistration.Execute();
        },
        settings: BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);

    public void SaveChangedEmail(string email, string password) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestSettingsServiceUpdateEmail(email, password));

    public void ResendActivationEmail() => MessageBus.SendBackendMessage(new RequestSettingsServiceRequestActivationCode());

    public void ResendConfirmationMail() => MessageBus.SendBackendMessage(new RequestSettingsServiceResendConfirmationMail());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSettingsServiceUpdateEmail>(response => emailChanged.Fire(response.ResponseData ?? new()));
        Subscribe<ResponseSettingsServiceRequestActivationCode>(response => activationSent.Fire(response.ResponseData));
        Subscribe<ResponseSettingsServiceResendConfirmationMail>(response => confirmationSent.Fire(response.ResponseData));
    }
}
