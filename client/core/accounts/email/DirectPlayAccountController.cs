using Tessary.Api.Services;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Gives a guest an e-mail address and a password, and looks after the address from then on.</summary>
public sealed class DirectPlayAccountController(
    IAccountModelSetter account,
    AccountEmailChangedSignal.Trigger emailChanged,
    AccountActivationEmailSignal.Trigger activationSent,
    AccountResendConfirmationEmailSignal.Trigger confirmationSent,
    GuestFinishRegistrationCommand finishRegistration) : QuorController
{
    // The saved password is the only key to a guest's city: only the one that the server has accepted may replace it.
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
