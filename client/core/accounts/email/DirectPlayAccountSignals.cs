using Tessary.Api.Records;

namespace Tessary.Client.Core.Accounts.Email;

/// <summary>The server has accepted or refused the account's new e-mail address.</summary>
public sealed class AccountEmailChangedSignal : Signal<AccountEmailChangedSignal, EmailChangeResponseVO>;

/// <summary>Reports whether the mail that activates the account was sent again.</summary>
public sealed class AccountActivationEmailSignal : Signal<AccountActivationEmailSignal, bool>;

/// <summary>Reports whether the mail that confirms a new address was sent again.</summary>
public sealed class AccountResendConfirmationEmailSignal : Signal<AccountResendConfirmationEmailSignal, bool>;
