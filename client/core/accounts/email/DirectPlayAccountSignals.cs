using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>The server has accepted or refused the account's new e-mail address.</summary>
public sealed class AccountEmailChangedSignal : Signal<AccountEmailChangedSignal, EmailChangeResponseVO>;

/// <summary>Whether the activation mail was sent again.</summary>
public sealed class AccountActivationEmailSignal : Signal<AccountActivationEmailSignal, bool>;

/// <summary>Whether the confirmation mail was sent again.</summary>
public sealed class AccountResendConfirmationEmailSignal : Signal<AccountResendConfirmationEmailSignal, bool>;
