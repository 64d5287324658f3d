using System.Collections.Concurrent;
using Tessary.Client.Core.Accounts;
using Tessary.Api;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Game;
using Tessary.World;
using Tessary.World.Game;

namespace Tessary.Client.Tests;

/// <summary>
/// The real client without a window, started from its entry scene and installed by the time a factory returns. One at a time;
/// keep the test synchronous, since the client belongs to the thread that started it.
/// </summary>
public sealed class TestClient : IDisposable
{
    private const string NobodyListens = "http://127.0.0.1:9";
    private const double UsualFrame = 0.02;
    private static readonly TimeSpan LongestAnswer = TimeSpan.FromSeconds(20);

    /// <summary>
    /// For the world's lots and for tests that try things at random. Another one must do as well: set TESSARY_SEED.
    /// </summary>
    internal static readonly int Seed = int.Parse(Environment.GetEnvironmentVariable("TESSARY_SEED") ?? "1");

    private readonly string dataFolder = Directory.CreateTempSubdirectory("tessary-").FullName;
    private readonly ManualClock clock;
    private readonly ConcurrentQueue<Exception> worldFailures = new();
    private readonly Action<Container>? rebind;
    private readonly WorldOptions? worldOptions;
    private readonly bool isGuest;
    private LocalWorld? world;

    /// <summary>All clients of the world, this one too.</summary>
    private readonly ConcurrentDictionary<TestClient, HttpPoster> posters;

    private BackgroundThreadQueueService? worker;

    private TestClient(
        StartingWorld? start, Action<Container>? rebind, Action<TestClient>? prepare, string firstEvent = "theater_zodiac",
        TimeSpan pauseBetweenEvents = default, bool keepsWorld = false)
    {
        (this.rebind, posters) = (rebind, new());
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
            world = LocalWorld.StartAsync(worldOptions).GetAwaiter().GetResult();
        }

        Launch(prepare);
    }

    private TestClient(TestClient host, Action<Container>? rebind)
    {
        (this.rebind, clock, world, posters, isGuest) = (rebind, host.clock, host.World, host.posters, true);
        Launch(null);
    }

    public HeadlessHost Host { get; private set; } = null!;

    /// <summary>The shipped content; files added here, before their first use, take the place of its own.</summary>
    public MemorySource Content { get; } = new(FolderSource.Shipped);

    public Stage Stage => Host.Stage;

    public Container Container { get; private set; } = null!;

    /// <summary>Stands in for the crash reports and the counters.</summary>
    public RecordingTracker Tracker { get; private set; } = null!;

    /// <summary>It runs on the client's clock.</summary>
    public LocalWorld World => world ?? throw new InvalidOperationException($"Start the client with {nameof(WithWorld)}.");

    /// <summary>Looks at whatever a request has done in the world, on the world's threads.</summary>
    internal Action<Turn, ServerRequest>? Watch { get; set; }

    public bool IsWorldDead { get; private set; }

    /// <summary>What <see cref="KillWorld"/> needs.</summary>
    public bool KeepsWorld => worldOptions?.DataFolder is not null;

    public GameStateId State => Get<IGameStateModelDataProvider>().CurrentGameStateId;

    public IReadOnlyList<string> Scenes => [.. Stage.Scenes.Loaded.Select(scene => scene.Name)];

    /// <summary>All that went wrong since the last start: logged errors, recorded errors and failures of the world.</summary>
    public IReadOnlyList<string> Problems =>
    [
        .. Host.Log.Errors,
        .. Tracker.Errors.Select(error => $"{error.Name}: {error.Reason}"),
        .. worldFailures.Select(failure => $"World: {failure}"),
    ];

    /// <summary>No server, and no first game state is asked for: for windows and features on their own.</summary>
    /// <param name="rebind">Runs after the installers and before anything is made; its bindings win.</param>
    /// <param name="prepare">Runs on the new stage before the entry scene: for preferences, files and the world's faults.</param>
    public static TestClient Idle(Action<Container>? rebind = null, Action<TestClient>? prepare = null) => new(null, container =>
    {
        KeepFromStartup<IAccountController>(container);
        KeepFromStartup<IQuorAssetDownloadManager>(container);
        rebind?.Invoke(container);
    }, prepare);

    /// <summary>Starts as for a player, but no server answers.</summary>
    /// <inheritdoc cref="Idle"/>
    public static TestClient Offline(Action<Container>? rebind = null, Action<TestClient>? prepare = null) =>
        new(null, rebind, prepare);

    /// <summary>Starts as for a player, against a real world of its own.</summary>
    /// <param name="keepsWorld">Whether it is in a file, so that it can be killed.</param>
    /// <inheritdoc cref="Idle"/>
    public static TestClient WithWorld(
        StartingWorld start = StartingWorld.AfterTutorial,
        Action<Container>? rebind = null,
        Action<TestClient>? prepare = null,
        string firstEvent = "theater_zodiac",
        TimeSpan pauseBetweenEvents = default,
        bool keepsWorld = false) => new(start, rebind, prepare, firstEvent, pauseBetweenEvents, keepsWorld);

    /// <summary>Another installation in that client's world and time, on a thread of its own. It must end first.</summary>
    /// <inheritdoc cref="Idle"/>
    public static TestClient Beside(TestClient host, Action<Container>? rebind = null) => new(host, rebind);

    /// <summary>Anything bound for everybody, any command or signal, and any trigger whoever may fire it.</summary>
    public T Get<T>() where T : class => Container.Resolve<T>();

    /// <summary>The first active component of that type in any scene.</summary>
    public T Find<T>() where T : class =>
        Stage.Scenes.FindAll<T>().FirstOrDefault() ?? throw new InvalidOperationException($"No {typeof(T).Name} is active.");

    /// <summary>
    /// Runs frames until the condition holds. How long that may take is counted in frames, so that a busy machine does not change
    /// it; a condition that never holds fails after seconds. Long frames are no fewer, since workers need as many of them.
    /// </summary>
    /// <exception cref="TimeoutException">It did not hold in time. The message says what is on the screen.</exception>
    public void RunUntil(Func<bool> condition, double gameSeconds = 120)
    {
        var framesLeft = gameSeconds / Math.Min(Host.FrameLength.TotalSeconds, UsualFrame);
        Host.RunUntil(() => condition() || --framesLeft < 0);
        if (framesLeft < 0)
            throw new TimeoutException(
                $"The condition never held. State: {State}. Scenes: {string.Join(", ", Scenes)}."
                + $"\nOn the screen:\n{string.Join(" | ", Stage.Scenes.FindAll<Text>().Select(text => text.Text).Where(text => text != ""))}"
                + $"\nProblems:\n{string.Join('\n', Problems.Take(10))}"
                + $"\nLast breadcrumbs:\n{string.Join('\n', Tracker.Breadcrumbs.TakeLast(15))}");
    }

    /// <summary>Runs frames until that state is the current one and no transition runs.</summary>
    public void RunUntil(GameStateId state) => RunUntil(() => State == state && !Get<IGameStateMachine>().IsInTransition());

    /// <summary>Ends the program and starts it again, with the same data folder, clock, world and rebindings.</summary>
    public void Restart(Action<TestClient>? prepare = null)
    {
        Host.Dispose();
        Launch(prepare);
    }

    /// <summary>Cuts all lines to the world and ends it. Its file is all that will be left of it.</summary>
    public void KillWorld()
    {
        World.DisposeAsync().AsTask().GetAwaiter().GetResult();
        IsWorldDead = true;
    }

    /// <summary>Starts a killed world again at its address.</summary>
    public void ReviveWorld()
    {
        world = LocalWorld.StartAsync(worldOptions! with { Port = new Uri(World.Address).Port }).GetAwaiter().GetResult();
        IsWorldDead = false;
    }

    public void Dispose()
    {
        // The client would wait long for answers that are held back.
        world?.Faults.ReleaseAll();
        Host.Dispose();
        posters.TryRemove(this, out _);
        if (!isGuest && !IsWorldDead)
            world?.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(dataFolder, recursive: true);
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
        posters[this] = Stage.Get<HttpPoster>();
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
    /// An answer that no fault keeps back arrives in the next frame, so that a busy machine changes nothing about the game. The
    /// world cannot tell whose answers it keeps back, so everybody's are counted.
    /// </summary>
    private void AwaitAnswers() => SpinWait.SpinUntil(
        () =>
            posters.Values.Sum(poster => poster.UnderWay) <= (world?.Faults.RepliesKept ?? 0)
            && worker is null or { IsIdle: true },
        LongestAnswer);
}
