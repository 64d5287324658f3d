using Microsoft.AspNetCore.Http;
using Tessary.World.Content;
using Tessary.World.Faults;
using Tessary.World.Hosting;
using Tessary.World.Storage;

namespace Tessary.World.Accounts;

/// <summary>Answers the calls that clients make before and after the game itself, such as logins and registrations.</summary>
internal sealed class MarketServer(
    Database database,
    AccountStore accounts,
    Sessions sessions,
    CityStore cities,
    Addresses addresses,
    TableShelf tables,
    FaultSwitches faults,
    Func<Calendar> today)
{
    public Reply AnswerMaster(string market, string call, byte[] body) => call switch
    {
        "version" => Version(market),
        "login" => Answer<MobileMasterLoginRequestVO, Account?>(
            body, request => Identify(market, request), (request, identified) => LogIn(market, request, identified)),
        "re-login" => Answer<MobileMasterReLoginRequestVO>(body, request => Continue(market, request.mid)),
        "token-login" => Answer<MobileMasterTokenLoginRequestVO>(body, request => Continue(market, request.token)),
        "login-facebook" => Answer<MobileMasterFacebookLoginRequestVO>(
            body, request => SignIn(market, Identity.Facebook(request.token))),
        "login-apple" => Answer<MobileMasterAppleLoginRequestVO>(
            body, request => SignIn(market, Identity.Apple(request.subId, request.token))),
        "register-guest" => Answer<GuestRegistrationRequestVO, string>(
            body, Hash, (request, hash) => Register(market, request.race, Identity.Guest(request.password), hash)),
        "register-facebook" => Answer<FacebookRegistrationRequestVO>(
            body, request => Register(market, request.race, Identity.Facebook(request.token))),
        "register-apple" => Answer<AppleRegistrationRequestVO>(
            body, request => Register(market, request.race, Identity.Apple(request.subId, request.token))),
        "logout" => Answer<MobileMasterLogoutRequestVO>(body, request => LogOut(sessions.EndMarketSession, request.mid)),
        "store-idfv" or "ab-split" or "idfa-os-optin" or "tracking-permission-change" or "startup-tracking" =>
            Reply.Of(new SuccessVO()),
        _ => Reply.NotFound,
    };

    public Reply AnswerGate(string gate, string call, byte[] body) => call switch
    {
        "login" => Answer<MobileGameLoginRequestVO>(body, request => EnterWorld(gate, request)),
        "select-race" => Answer<MobileGameRaceRequestVO>(body, request => SelectRace(gate, request)),
        "logout" => Answer<MobileGameLogoutRequestVO>(body, request => LogOut(sessions.EndGameSession, request.sid)),
        _ => Reply.NotFound,
    };

    private static RefusalException Expired() =>
        new("Session expired", "Your session has ended. Please log in again.", RefusalException.SessionExpired);

    private static People PeopleOf(string? race) =>
        People.Find(race) ?? throw new RefusalException("Unknown people", "Please choose either the humans or the elves.");

    private static string Hash(GuestRegistrationRequestVO request) => string.IsNullOrEmpty(request.password)
        ? throw new RefusalException("Registration failed", "A guest account needs a password.")
        : Secrets.HashPassword(request.password);

    private static MobileLogoutResponseVO LogOut(Action<string?> end, string? token)
    {
        end(token);
        return new MobileLogoutResponseVO { tracked = true };
    }

    private Reply Answer<TRequest>(byte[] body, Func<TRequest, AbstractVO> answer) where TRequest : AbstractVO =>
        Answer<TRequest, bool>(body, _ => true, (request, _) => answer(request));

    /// <param name="prepare">Slow work, such as hashing a password. Runs outside the transaction, so that nobody else waits for
    /// it.</param>
    private Reply Answer<TRequest, TPrepared>(
        byte[] body, Func<TRequest, TPrepared> prepare, Func<TRequest, TPrepared, AbstractVO> answer) where TRequest : AbstractVO
    {
        if (WireJson.Deserialize<TRequest>(body) is not { } request)
            return Reply.Empty(StatusCodes.Status400BadRequest);
        try
        {
            var prepared = prepare(request);
            return Reply.Of(database.Transact(() => answer(request, prepared)));
        }
        catch (RefusalException refusal)
        {
            return Reply.Of(refusal.As<ClientExceptionVO>());
        }
    }

    private Reply Version(string market) => Reply.Of(new MobileVersionResponseVO
    {
        backendVersion = "1",
        backendHash = "local",
        forceUpdate = faults.ForceUpdate,
        cdnUrl = addresses.Content,
        staticFiles = tables.Hashes(market),
    });

    private Account? Identify(string market, MobileMasterLoginRequestVO request) =>
        database.Transact(() => accounts.FindByNameOrEmail(market, request.username)) is { } account
        && Secrets.VerifyPassword(request.password, account.PasswordHash) ? account : null;

    private MobileMasterLoginResponseVO LogIn(string market, MobileMasterLoginRequestVO request, Account? identified)
    {
        if (identified is not null)
            return Welcome(identified, sessions.OpenMarketSession(identified.Id));

        // Guests have never seen their generated passwords, so the message for them must not mention a password.
        var isGuestOfAnotherWorld = Secrets.IsGenerated(request.password ?? "")
            && accounts.FindByNameOrEmail(market, request.username) is null or { IsGuest: true };
        throw new RefusalException("Login failed", isGuestOfAnotherWorld
            ? "Your saved login is not for this world. Start the game again: it may find your city by itself. If it or its servers were started with another folder before, use that folder. Otherwise choose \"I have an account\": log in with your name and password, or choose \"No account yet?\" to found a new city."
            : "That name and password do not belong together here. Every country has accounts of its own: choose the one that you have played in.");
    }

    private MobileMasterLoginResponseVO Continue(string market, string token) =>
        AccountOf(token) is { } account && account.Market == market ? Welcome(account, token) : throw Expired();

    private MobileMasterLoginResponseVO SignIn(string market, byte[] identity) =>
        accounts.FindByIdentity(market, identity) is { } account
            ? Welcome(account, sessions.OpenMarketSession(account.Id))
            : new MobileMasterLoginResponseVO { worlds = Markets.GatesOf(market, addresses), playerWorlds = [] };

    private MobileMasterLoginResponseVO Welcome(Account account, string token) => new()
    {
        playerId = account.Id,
        username = account.Name,
        isGuest = account.IsGuest,
        worlds = Markets.GatesOf(account.Market, addresses),
        playerWorlds = cities.WorldsOf(account.Id).ConvertAll(world => account.Market + world),
        mid = token,
        hasAccount = true,
    };

    // Without a race no city is founded: the client asks the player to choose a race after logging in to the world.
    private MobileRegistrationResponseVO Register(string market, string? race, byte[]? identity, string? guestPasswordHash = null)
    {
        var account = accounts.FindByIdentity(market, identity) ?? accounts.Create(market, identity, guestPasswordHash);
        var gate = Markets.GatesOf(market, addresses)[0];
        if (race is not null)
            cities.Found(account.Id, Markets.WorldBehind(gate.id), PeopleOf(race));
        return new() { playerId = account.Id, name = account.Name, mid = sessions.OpenMarketSession(account.Id), world = gate };
    }

    private MobileGameLoginResponseVO EnterWorld(string gate, MobileGameLoginRequestVO request)
    {
        var account = AccountOf(request.mid) ?? throw Expired();
        if (request.worldId != gate || !Markets.HasGate(account.Market, gate))
            throw new RefusalException("Unknown world", "Your account has no way into this world. Please choose another.");
        var (sid, csrfToken) = sessions.OpenGameSession(account.Id, gate);
        var saved = cities.Load(account.Id, Markets.WorldBehind(gate));
        return new()
        {
            raceSelected = saved is not null,
            sid = sid,
            csrfToken = csrfToken,
            currentEventSubType = saved is null ? "" : EventIn(City.Read(saved)),
        };
    }

    // The running event, whose picture the client shows while it loads. Empty until the event was announced to the player.
    private string EventIn(City city) =>
        today().Running(Recurring.CurrencyEvent) is { } running && city.Occasions.ContainsKey(running.Id) ? running.SubType : "";

    private MobileGameRaceResponseVO SelectRace(string gate, MobileGameRaceRequestVO request)
    {
        var session = sessions.FindGameSession(gate, request.sid) ?? throw Expired();
        return new MobileGameRaceResponseVO { race = cities.Found(session.PlayerId, session.World, PeopleOf(request.race)) };
    }

    private Account? AccountOf(string? token) => sessions.FindPlayer(token) is { } id ? accounts.Get(id) : null;
}
