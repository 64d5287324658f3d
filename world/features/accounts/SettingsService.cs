using Tessary.World.Accounts;

namespace Tessary.World.Features;

/// <summary>
/// Changes settings and email addresses. No mail leaves this machine, so an address counts as confirmed as soon as it is given.
/// </summary>
internal static class SettingsService
{
    public static bool UpdateSettings(Turn turn, RequestSettingsServiceUpdateSettings request)
    {
        if (request.settings is null)
            return false;
        turn.City.Settings = WireJson.SerializeToString(request.settings);
        return true;
    }

    /// <summary>
    /// Whether the request gives the account's password. Never true for guests, whose client has generated their password.
    /// </summary>
    public static bool KnowsPassword(Account account, RequestSettingsServiceUpdateEmail request) =>
        !account.IsGuest && Secrets.VerifyPassword(request.password, account.PasswordHash);

    public static EmailChangeResponseVO UpdateEmail(Turn turn, RequestSettingsServiceUpdateEmail request, bool knowsPassword)
    {
        var accounts = turn.Realm.Accounts;
        var account = turn.Account;
        if (!knowsPassword)
            return new EmailChangeResponseVO { passwordError = "That is not your password.", newEmailError = [] };
        if (AccountRules.ProblemWithEmail(accounts, account, request.newEmail) is { } problem)
            return new EmailChangeResponseVO { passwordError = "", newEmailError = [problem] };
        accounts.SetEmail(account.Id, request.newEmail);
        return new EmailChangeResponseVO { successful = true, passwordError = "", newEmailError = [] };
    }

    public static bool RequestActivationCode(Turn turn, RequestSettingsServiceRequestActivationCode _) => !turn.Account.IsGuest;

    public static bool ResendConfirmationMail(Turn turn, RequestSettingsServiceResendConfirmationMail _) =>
        throw new RefusalException(
            "No e-mail needed", "Your account's e-mail address is confirmed already.", RefusalException.ConfirmationNotSent);
}
