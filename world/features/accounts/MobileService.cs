using Tessary.World.Accounts;

namespace Tessary.World.Features;

/// <summary>
/// Renames and registers guest accounts. Every failure must throw a <see cref="RefusalException"/>, because the client shows no
/// message if the answer is false.
/// </summary>
internal static class MobileService
{
    public static SocketInfoResponseVO GetSocketInfo(Turn turn, RequestMobileServiceGetSocketInfo _) =>
        new() { url = turn.Realm.Addresses.Socket, token = Sessions.PasscodeOf(turn.Sid) };

    public static string GetPrivacyUrl(Turn turn, RequestMobileServiceGetPrivacyUrl _) =>
        turn.Realm.Addresses.Market(turn.Account.Market);

    public static bool RenameGuest(Turn turn, RequestMobileServiceRenameGuest request)
    {
        var accounts = turn.Realm.Accounts;
        var account = turn.Account;
        if (account.IsNamed)
            throw new RefusalException("Name not changed", "A name can be chosen only once.");
        if (AccountRules.ProblemWithName(accounts, request.name) is { } problem)
            throw new RefusalException("Name not changed", problem);
        accounts.Rename(account.Id, request.name);
        turn.Player.Name = request.name;
        Chat.TellChanged(turn);
        Mail.SendAnew(turn);
        return true;
    }

    public static string HashPassword(Account _, RequestMobileServiceConvertGuest request) =>
        Secrets.HashPassword(request.password ?? "");

    public static bool ConvertGuest(Turn turn, RequestMobileServiceConvertGuest request, string passwordHash)
    {
        var accounts = turn.Realm.Accounts;
        var guest = Guest(turn);
        if (AccountRules.ProblemWithEmail(accounts, guest, request.email) is { } emailProblem)
            throw new RefusalException("Registration failed", emailProblem, RefusalException.RegistrationRejected);
        if (AccountRules.ProblemWithPassword(guest, request.password) is { } passwordProblem)
            throw new RefusalException("Registration failed", passwordProblem, RefusalException.RegistrationRejected);
        accounts.SetEmail(guest.Id, request.email);
        accounts.Register(guest.Id, passwordHash, identity: null);
        turn.City.WantsNewsletter = request.hasAcceptedEmails;
        return true;
    }

    public static bool ConvertGuestFacebook(Turn turn, RequestMobileServiceConvertGuestFacebook request)
    {
        var accounts = turn.Realm.Accounts;
        var guest = Guest(turn);
        var identity = Identity.Facebook(request.token);
        if (accounts.FindByIdentity(guest.Market, identity) is not null)
            throw new RefusalException("Registration failed", "That sign-in already belongs to another player.");
        accounts.Register(guest.Id, passwordHash: null, identity);
        return true;
    }

    private static Account Guest(Turn turn) => turn.Account is { IsGuest: true } guest
        ? guest
        : throw new RefusalException("Already registered", "This account has been registered before.");
}
