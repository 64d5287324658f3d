/*
 * Connects the e-mail account's commands and signals to DirectPlayAccountController: executing a
 * command calls the bound method, and the controller reports the server's answers through the
 * three signals.
 */
namespace Tessary.Client.Core.Accounts.Email;

public sealed class DirectPlayAccountConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<AccountEmailChangedSignal>().FiredBy<DirectPlayAccountController>();
        Signal<AccountActivationEmailSignal>().FiredBy<DirectPlayAccountController>();
        Signal<AccountResendConfirmationEmailSignal>().FiredBy<DirectPlayAccountController>();
    }

    protected override void BindCommands()
    {
        // The address and the password are both plain strings, so callers and methods must keep
        // the same order: address first.
        Command<RegisterDirectPlayAccountCommand>().To((DirectPlayAccountController c) => c.RegisterDirectPlayAccount);
        Command<SettingsServiceChangeEmailCommand>().To((DirectPlayAccountController c) => c.SaveChangedEmail);
        Command<SettingsServiceActivationMailCommand>().To((DirectPlayAccountController c) => c.ResendActivationEmail);
        Command<SettingsServiceResendConfirmationMailCommand>().To((DirectPlayAccountController c) => c.ResendConfirmationMail);
    }

    protected override void BindControllers() => Controller<DirectPlayAccountController>();
}
