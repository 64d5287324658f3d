namespace Tessary.Client.Core.Accounts.Email;

/// <summary>Makes the guest a full account: e-mail address, password, and whether the newsletter is wanted.</summary>
public sealed class RegisterDirectPlayAccountCommand : Command<string, string, bool>;

/// <summary>The new address and the account's password.</summary>
public sealed class SettingsServiceChangeEmailCommand : Command<string, string>;

public sealed class SettingsServiceActivationMailCommand : Command;

public sealed class SettingsServiceResendConfirmationMailCommand : Command;
