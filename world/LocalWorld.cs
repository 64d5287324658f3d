using Microsoft.Data.Sqlite;
using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Content.Bundles;
using Tessary.World.Faults;
using Tessary.World.Hosting;
using Tessary.World.Push;
using Tessary.World.Storage;

namespace Tessary.World;

/// <summary>
/// All servers that the client talks to, on one loopback port: markets, game servers, push channel and content network.
/// </summary>
public sealed class LocalWorld : IAsyncDisposable
{
    private static readonly TimeSpan PulseInterval = TimeSpan.FromSeconds(5), BeforeFirstCopy = TimeSpan.FromSeconds(20),
        BetweenCopies = TimeSpan.FromMinutes(10);

    private readonly IDisposable? claim;
    private readonly Database database;
    private readonly WorldTime time;
    private readonly Addresses addresses;
    private readonly Sessions sessions;
    private readonly AccountStore accounts;
    private readonly PushChannel push;
    private readonly GameServer game;
    private readonly Router router;
    private readonly WorldOptions options;
    private readonly Task preparing;
    private readonly CancellationTokenSource ending = new();
    private readonly Task copying;
    private Listener? listener;
    private Pulse? pulse;

    private LocalWorld(WorldOptions options, IDisposable? claim)
    {
        this.options = options;
        this.claim = claim;
        Faults = new FaultSwitches(options.Clock);
        database = new Database(options.DataFolder) { PlaysFullDisk = () => Faults.FullDisk };
        var origin = Origin.Of(database, options);
        time = new WorldTime(database, options.Clock, origin);
        database.Saving = time.Save;
        var locals = new Locals(origin.Seed);
        addresses = new Addresses { Port = options.Door?.Port ?? options.Port };
        sessions = new Sessions(database);
        Assets = new AssetShelf(options.DataFolder);
        Tables = new TableShelf(options.DataFolder);
        push = new PushChannel(database, sessions, Faults, options.Clock);
        accounts = new AccountStore(database, locals);
        var cities = new CityStore(database, options.StartingWorld, origin, time);
        var realm = new Realm(accounts, addresses, Tables, time, origin, locals)
        {
            Rankings = new RankingCache(database, locals),
            PauseBetweenEvents = (long)options.PauseBetweenEvents.TotalSeconds,
            IntroductionsADay = options.IntroductionsADay,
            IsOnline = id => push.HasReceiver(session => session.PlayerId == id),
        };
        game = new GameServer(database, sessions, cities, realm, push) { CarriedOut = options.OnCarriedOut };
        push.Received = game.Hear;
        var market = new MarketServer(database, accounts, sessions, cities, addresses, Tables, Faults,
            () => new(origin, time.Now));
        preparing = PrepareAsync();
        copying = options.DataFolder is { } folder ? KeepCopiesAsync(new WorldCopies(folder)) : Task.CompletedTask;
        router = new Router(market, game, push, new ContentNetwork(Assets, Tables, addresses), Faults, time, options.OnFailure);
    }

    /// <summary>
    /// Scheme, host and port, without a trailing slash. A client can log in at this address, or at the
    /// <see cref="MarketAddress"/> for its language.
    /// </summary>
    public string Address => addresses.Root;

    /// <summary>The address of the content network. Clients append a path such as "/prod/ios".</summary>
    public string ContentAddress => addresses.Content;

    /// <summary>The files and manifests that the content network offers besides the static tables.</summary>
    public AssetShelf Assets { get; }

    /// <summary>The static tables, with their patches and the event files.</summary>
    public TableShelf Tables { get; }

    public FaultSwitches Faults { get; }

    /// <summary>The ids of the markets that newcomers can choose from. A market is a login server for one language.</summary>
    public static IReadOnlyCollection<string> OfferedMarkets => Markets.Offered;

    /// <summary>Whether a world is saved in that folder, or at least a copy of it.</summary>
    public static bool ExistsIn(string folder) =>
        File.Exists(Path.Combine(folder, Database.FileName)) || new WorldCopies(folder).Exist;

    /// <summary>
    /// Replaces a damaged world with its latest undamaged copy. Call this only if <see cref="DamagedWorldException.CopyFrom"/> is
    /// not null.
    /// </summary>
    public static void GoOnFromCopy(string folder) => new WorldCopies(folder).PutBack();

    /// <summary>Returns once the port accepts connections.</summary>
    /// <exception cref="IOException">The port or the saved world cannot be used, or the disk is full.</exception>
    public static async Task<LocalWorld> StartAsync(WorldOptions? options = null)
    {
        var world = Open(options ?? new WorldOptions());
        try
        {
            await world.ListenAsync(options?.Door).ConfigureAwait(false);
            return world;
        }
        catch
        {
            await world.DisposeAsync().ConfigureAwait(false);
            throw;
        }
    }

    /// <summary>
    /// The address of the login server for a country, such as "de". Each login server has a language and accounts of its own.
    /// </summary>
    public string MarketAddress(string marketId) => addresses.Market(marketId);

    /// <summary>Closes the port and breaks all connections, as a crash would.</summary>
    public async Task StopAsync()
    {
        if (Interlocked.Exchange(ref pulse, null) is { } beating)
            await beating.DisposeAsync().ConfigureAwait(false);
        if (Interlocked.Exchange(ref listener, null) is { } running)
            await running.DisposeAsync().ConfigureAwait(false);
    }

    /// <summary>
    /// Stops the world if it is running, and listens again on the same port. Accounts, sessions and cities are kept.
    /// </summary>
    public async Task RestartAsync()
    {
        await StopAsync().ConfigureAwait(false);
        await ListenAsync().ConfigureAwait(false);
    }

    /// <summary>Sends responses over all open sockets of a player, and returns the number of these sockets.</summary>
    public int Push(int playerId, params IReadOnlyList<ServerResponse> responses) =>
        push.Send(session => session.PlayerId == playerId, ServerResponseWriter.Write(responses));

    /// <summary>
    /// Adds a resource to the stock of all of a player's cities, even above the storage limit, and pushes the new totals.
    /// </summary>
    public void Grant(int playerId, string resource, int amount) =>
        Visit(playerId, turn => turn.City.Stock.Add(resource, amount));

    /// <summary>Breaks every socket without a closing handshake.</summary>
    public void DropSockets() => push.DropAll();

    /// <summary>Ends all game sessions, so that clients must log in again.</summary>
    /// <param name="marketsToo">
    /// Also ends the sessions at the login server, so that clients need a password to log in again.
    /// </param>
    public void ExpireSessions(bool marketsToo = false)
    {
        database.Transact(() => sessions.EndAll(marketsToo));
        push.DropAll();
    }

    /// <summary>Creates a token with which an administrator can log in to a player's account.</summary>
    public string IssueLoginToken(int playerId) => database.Transact(() => sessions.OpenMarketSession(playerId));

    /// <summary>
    /// Remembers the account that has logged in from the program in which this world runs. <see cref="ResumeOwner"/> needs it.
    /// </summary>
    public void MarkAsOwner(int playerId) => database.Transact(() => accounts.MarkAsOwner(playerId));

    /// <summary>
    /// Logs in the owner of this world again, for a client that has lost its saved login. A guest could not do so alone: the lost
    /// password was made up by the client.
    /// </summary>
    /// <returns>
    /// The player's market, and a new session. The session is null if the player has chosen a password, which is then needed, or
    /// if the guest may be somebody else who has joined this world. Everything is null if nobody has a city yet.
    /// </returns>
    public (string Market, string? Token)? ResumeOwner() => database.Transact<(string, string?)?>(() =>
        accounts.FindOwner() is var (player, isCertain)
            ? (player.Market, player.IsGuest && isCertain ? sessions.OpenMarketSession(player.Id) : null)
            : null);

    /// <summary>Translates a message of the program into German. A message without a translation stays English.</summary>
    public static string InGerman(string english) => German.Of(english) ?? english;

    public async ValueTask DisposeAsync()
    {
        await ending.CancelAsync().ConfigureAwait(false);
        await StopAsync().ConfigureAwait(false);
        await preparing.ConfigureAwait(false);
        await copying.ConfigureAwait(false);
        try
        {
            database.Transact(time.Save);
        }
        catch (Exception failure) when (failure is SqliteException or DiskFullException)
        {
            options.OnFailure?.Invoke(failure);
        }

        database.Dispose();
        claim?.Dispose();
        ending.Dispose();
    }

    /// <summary>Runs an action in each of a player's cities, and tells the player's clients what has changed.</summary>
    internal void Visit(int playerId, Action<Turn> act) => game.Change(playerId, act);

    private static LocalWorld Open(WorldOptions options)
    {
        var claim = options.DataFolder is { } folder ? Database.Claim(folder) : null;
        try
        {
            return new LocalWorld(options, claim);
        }
        catch (Exception failure)
        {
            claim?.Dispose();
            if (failure is DiskFullException)
                throw new IOException(failure.Message, failure);
            throw;
        }
    }

    /// <summary>Prepares the data that the first client will ask for, while that client is still starting.</summary>
    private async Task PrepareAsync()
    {
        try
        {
            await Task.WhenAll(Task.Run(City.Prepare), Task.Run(Tables.Prepare), Task.Run(() => Assets.Manifest))
                .ConfigureAwait(false);
            foreach (var damage in PackedContent.ShippedDamage)
                options.OnFailure?.Invoke(damage);
        }
        catch (Exception failure)
        {
            // This only reports the failure early. The same failure occurs again when a client asks for the data.
            options.OnFailure?.Invoke(failure);
        }
    }

    /// <summary>Backs up the world at regular intervals, once a player has entered a city.</summary>
    private async Task KeepCopiesAsync(WorldCopies copies)
    {
        try
        {
            for (var pause = BeforeFirstCopy; ; pause = BetweenCopies)
            {
                do
                    await Task.Delay(pause, options.Clock, ending.Token).ConfigureAwait(false);
                while (!game.HasShownCity);
                try
                {
                    await Task.Run(copies.Make).ConfigureAwait(false);
                }
                catch (Exception failure)
                {
                    options.OnFailure?.Invoke(failure);
                }
            }
        }
        catch (OperationCanceledException)
        {
            // Disposing of the world ends the loop.
        }
    }

    private async Task ListenAsync(WorldDoor? door = null)
    {
        listener = await Listener.StartAsync(addresses.Port, door?.Socket, router.HandleAsync).ConfigureAwait(false);
        addresses.Port = listener.Port;
        pulse = new Pulse(options.Clock, PulseInterval, game.PassTime, options.OnFailure);
    }
}
