using System.Collections.Concurrent;
using Tessary.Client.Core.Accounts;
using Tessary.Api;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Game;
using Tessary.World;
using Tessary.World.Game;

namespace Tessary.Client.Tests;

/// <summary>
/// Runs the real client without a window. Its static methods start the client and return once its classes can be injected. Only
/// one client can run in a thread at a time, so a test must not use <c>await</c>.
/// </summary>
public sealed class TestClient : IDisposable
{
    private const string NobodyListens = "http://127.0.0.1:9";
    private const double UsualFrame = 0.02;
    private static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(20);

    /// <summary>
    /// The seed for random numbers, in the world and in tests that try things at random. Tests must pass with every seed; the
    /// environment variable TESSARY_SEED sets another one.
    /// </summary>
    internal static readonly int Seed = int.Parse(Environment.GetEnvironmentVariable("TESSARY_SEED") ?? "1");

    private readonly string dataFolder = Directory.CreateTempSubdirectory("tessary-").FullName;
    private readonly ManualClock clock;
    private readonly ConcurrentQueue<Exception> worldFailures = new();
    private readonly Action<Container>? rebind;
    private readonly WorldOptions? worldOptions;
    private readonly bool isGuest;
    private LocalWorld? world;

    /// <summary>Counts the unanswered requests of each client of the world, including this one.</summary>
    private readonly ConcurrentDictionary<TestClient, Func<int>> requests;

    private BackgroundThreadQueueService? worker;

    private TestClient(
        StartingWorld? start, Action<Container>? rebind, Action<TestClient>? prepare, string firstEvent = "theater_zodiac",
        TimeSpan pauseBetweenEvents = default, bool keepsWorld = false)
    {
        (this.rebind, requests) = (rebind, new());
        clock = new ManualClock();
        if (start is { } city)
        {
            worldOptions = new WorldOptions
            {
                DataFolder = keepsWorld ? Path.Combine(dataFolder, "world") : null,
                Clock = clock,
                Seed = Seed,
                StartingWorld = city,
                FirstEvent = firstEvent,
                PauseBetweenEvents = pauseBetweenEvents,
                OnFailure = worldFailures.Enqueue,
                OnCarriedOut = (turn, request) => Watch?.Invoke(turn, request),
            };
            world = StartWorld(worldOptions);
        }

        Launch(prepare);
    }

    private TestClient(TestClient host, Action<Container>? rebind)
    {
        (this.rebind, clock, world, requests, isGuest) = (rebind, host.clock, host.World, host.requests, true);
        Launch(null);
    }

    public HeadlessHost Host { get; private set; } = null!;

    /// <summary>The shipped content. Files that a test adds before their first use replace the shipped ones.</summary>
    public MemorySource Content { get; } = new(FolderSource.Shipped);

    public Stage Stage => Host.Stage;

    public Container Container { get; private set; } = null!;

    /// <summary>Records the errors and events that the client reports.</summary>
    public RecordingTracker Tracker { get; private set; } = null!;

    /// <summary>The local world, which runs on the same clock as the client.</summary>
    public LocalWorld World => world ?? throw new InvalidOperationException($"Start the client with {nameof(WithWorld)}.");

    /// <summary>Called after each request that the world has carried out, on one of the world's threads.</summary>
    internal Action<Turn, ServerRequest>? Watch { get; set; }

    public bool IsWorldDead { get; private set; }

    /// <summary>Whether the world is saved in a file. Needed for <see cref="KillWorld"/>.</summary>
    public bool KeepsWorld => worldOptions?.DataFolder is not null;

    public GameStateId State => Get<IGameStateModelDataProvider>().CurrentGameStateId;

    public IReadOnlyList<string> Scenes => [.. Stage.Scenes.Loaded.Select(scene => scene.Name)];

    /// <summary>
    /// Everything that has gone wrong since the client's last start: logged errors, recorded errors and failures of the world.
    /// </summary>
    public IReadOnlyList<string> Problems =>
    [
        .. Host.Log.Errors,
        .. Tracker.Errors.Select(error => $"{error.Name}: {error.Reason}"),
        .. worldFailures.Select(failure => $"World: {failure}"),
    ];

    /// <summary>Starts a client without a server and without a first screen, to test windows and features on their own.</summary>
    /// <param name="rebind">Replaces bindings. Runs after the installers and before any object is created.</param>
    /// <param name="prepare">Prepares preferences, files or the world's faults. Runs before the first scene is loaded.</param>
    public static TestClient Idle(Action<Container>? rebind = null, Action<TestClient>? prepare = null) => new(null, container =>
    {
        KeepFromStartup<IAccountController>(container);
        KeepFromStartup<IQuorAssetDownloadManager>(container);
        rebind?.Invoke(container);
    }, prepare);

    /// <summary>Starts the client as for a player whose computer cannot reach any server.</summary>
    /// <inheritdoc cref="Idle"/>
    public static TestClient Offline(Action<Container>? rebind = null, Action<TestClient>? prepare = null) =>
        new(null, rebind, prepare);

    /// <summary>Starts the client as for a player, with a real world of its own.</summary>
    /// <param name="keepsWorld">Whether the world is saved in a file. Needed for <see cref="KillWorld"/>.</param>
    /// <inheritdoc cref="Idle"/>
    public static TestClient WithWorld(
        StartingWorld start = StartingWorld.AfterTutorial,
        Action<Container>? rebind = null,
        Action<TestClient>? prepare = null,
        string firstEvent = "theater_zodiac",
        TimeSpan pauseBetweenEvents = default,
        bool keepsWorld = false) => new(start, rebind, prepare, firstEvent, pauseBetweenEvents, keepsWorld);

    /// <summary>
    /// Starts another client in the same world, with the same clock. Call this in a thread of its own, and dispose of the new
    /// client before the first one.
    /// </summary>
    /// <inheritdoc cref="Idle"/>
    public static TestClient Beside(TestClient host, Action<Container>? rebind = null) => new(host, rebind);

    /// <summary>Resolves what any class may inject, and also the triggers of signals.</summary>
    public T Get<T>() where T : class => Container.Resolve<T>();

    /// <summary>Returns the first active component of this type in any scene.</summary>
    public T Find<T>() where T : class =>
        Stage.Scenes.FindAll<T>().FirstOrDefault() ?? throw new InvalidOperationException($"No {typeof(T).Name} is active.");

    /// <summary>
    /// Runs frames until the condition holds. The limit is a number of frames and not a time, so that tests don't fail on a busy
    /// machine. Longer frames don't lower the number, because worker threads need just as many.
    /// </summary>
    /// <exception cref="TimeoutException">The condition did not hold in time. The message says what is on the screen.</exception>
    public void RunUntil(Func<bool> condition, double gameSeconds = 120, string complaint = "The condition never held.")
    {
        var framesLeft = gameSeconds / Math.Min(Host.FrameLength.TotalSeconds, UsualFrame);
        Host.RunUntil(() => condition() || --framesLeft < 0);
        if (framesLeft < 0)
            throw new TimeoutException(
                $"{complaint} State: {State}. Scenes: {string.Join(", ", Scenes)}."
                + $"\nOn the screen:\n{string.Join(" | ", Stage.Scenes.FindAll<Text>().Select(text => text.Text).Where(text => text != ""))}"
                + $"\nProblems:\n{string.Join('\n', Problems.Take(10))}"
                + $"\nLast breadcrumbs:\n{string.Join('\n', Tracker.Breadcrumbs.TakeLast(15))}");
    }

    /// <summary>Runs frames until this state is the current one and no transition is running.</summary>
    public void RunUntil(GameStateId state) => RunUntil(() => State == state && !Get<IGameStateMachine>().IsInTransition());

    /// <summary>Ends the client and starts it again, with the same data folder, clock, world and replaced bindings.</summary>
    public void Restart(Action<TestClient>? prepare = null)
    {
        Host.Dispose();
        Launch(prepare);
    }

    /// <summary>Ends the world and its connections, as a crash would. Only the world's file is left.</summary>
    public void KillWorld()
    {
        World.DisposeAsync().AsTask().GetAwaiter().GetResult();
        IsWorldDead = true;
    }

    /// <summary>Starts a world again that <see cref="KillWorld"/> has ended, at the same address.</summary>
    public void ReviveWorld()
    {
        world = StartWorld(worldOptions! with { Port = new Uri(World.Address).Port });
        IsWorldDead = false;
    }

    public void Dispose()
    {
        // The client waits for its answers, so a fault must not hold them back any longer.
        world?.Faults.ReleaseAll();
        Host.Dispose();
        requests.TryRemove(this, out _);
        if (!isGuest && !IsWorldDead)
            world?.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(dataFolder, recursive: true);
    }

    private static LocalWorld StartWorld(WorldOptions options)
    {
        var world = LocalWorld.StartAsync(options).GetAwaiter().GetResult();
        world.Faults.NoHeartBeats = true;
        return world;
    }

    private static void KeepFromStartup<T>(Container container) where T : class
    {
        if (container.HasBinding<T>())
            container.Bind<T>().ToInstance(StandIns.Of<T>()).OnlyFor<SystemStartup>();
    }

    private void Launch(Action<TestClient>? prepare)
    {
        worker = null;
        Host = new HeadlessHost(Content, dataFolder, clock);
        Tracker = new RecordingTracker();
        Container? installed = null;
        Stage.Get<InjectionContext.Overrides>().Install = container =>
        {
            container.Bind<IErrorTracker>().ToInstance(Tracker);
            container.Bind<IEventTracker>().ToInstance(Tracker);
            rebind?.Invoke(container);
            installed = container;
        };
        var poster = Stage.Get<HttpPoster>();
        var downloads = Stage.Get<DownloadConnections>();
        requests[this] = () => poster.UnderWay + downloads.UnderWay;
        Stage.On(FramePhase.Input, AwaitAnswers);
        prepare?.Invoke(this);
        GameClient.Launch(world?.Address ?? NobodyListens);
        Host.RunUntil(() => Stage.Scenes.IsLoaded(SceneNames.Main));
        Container = installed is not null && !Host.Log.Errors.Any(error => error.Contains($"{nameof(InjectionContext)}.OnWake"))
            ? installed
            : throw new InvalidOperationException($"The client could not be installed:\n{string.Join('\n', Problems)}");
        worker = Get<IBackgroundThreadQueueService>() as BackgroundThreadQueueService;
    }

    /// <summary>
    /// Waits until the world has answered all requests, so that answers and downloads arrive in the next frame even on a busy
    /// machine. Answers that a fault holds back are not awaited. The world counts these answers for all clients together, so this
    /// method counts the requests of all clients.
    /// </summary>
    private void AwaitAnswers() => SpinWait.SpinUntil(
        () =>
            requests.Values.Sum(count => count()) <= (world?.Faults.RepliesKept ?? 0)
            && worker is null or { IsIdle: true },
        LongestAnswer);
}
