namespace Tessary.Client.Core.Accounts.Email;

/// <summary>
/// Turns the guest's account into a full account. Takes the e-mail address, the password and whether the player wants the
/// newsletter.
/// </summary>
public sealed class RegisterDirectPlayAccountCommand : Command<string, string, bool>;

/// <summary>Changes the e-mail address. Takes the new address and the account's password.</summary>
public sealed class SettingsServiceChangeEmailCommand : Command<string, string>;

public sealed class SettingsServiceActivationMailCommand : Command;

public sealed class SettingsServiceResendConfirmationMailCommand : Command;
