using System.Net.Mail;
using System.Text.RegularExpressions;
using Tessary.World.Content;

namespace Tessary.World.Accounts;

/// <summary>
/// Checks names, email addresses and passwords. Each method returns a message for the player, or null if nothing is wrong.
/// </summary>
internal static partial class AccountRules
{
    public static string? ProblemWithName(AccountStore accounts, string? name) => name switch
    {
        not { Length: >= 4 and <= 24 } => "A name has between 4 and 24 characters.",
        _ when !AllowedName().IsMatch(name) => "A name is made of letters, digits, single spaces and the signs * - . ?",
        _ when ReservedName().IsMatch(name) || German.Of(name) is not null => "This name is not allowed.",
        _ when accounts.HasName(name) => "Another player already goes by this name.",
        _ => null,
    };

    public static string? ProblemWithEmail(AccountStore accounts, Account account, string? email) => email switch
    {
        _ when email is not { Length: <= 254 } || !MailAddress.TryCreate(email, out var address) || address.Address != email =>
            "Please enter a valid email address.",
        _ when IsTaken(accounts, account, email) => "This email address is already in use.",
        _ => null,
    };

    public static string? ProblemWithPassword(Account account, string? password) => password switch
    {
        not { Length: >= 6 } => "The password must have at least 6 characters.",
        _ when password.Equals(account.Name, StringComparison.OrdinalIgnoreCase) =>
            "The password cannot be the same as your name.",
        _ when password.Equals("password", StringComparison.OrdinalIgnoreCase) => "This password is too easy to guess.",
        _ => null,
    };

    private static bool IsTaken(AccountStore accounts, Account account, string text) =>
        accounts.FindByNameOrEmail(account.Market, text) is { } owner && owner.Id != account.Id;

    [GeneratedRegex(@"\A[\p{L}\p{Nd}*.?-]+( [\p{L}\p{Nd}*.?-]+)*\z")]
    private static partial Regex AllowedName();

    // Names that players cannot choose: a placeholder, and the names that new accounts get, such as "Settler12".
    [GeneratedRegex(
        @"\A(Playername|(" + AccountStore.NamePrefix + "|" + AccountStore.GermanNamePrefix + @")\d+)\z",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ReservedName();
}
