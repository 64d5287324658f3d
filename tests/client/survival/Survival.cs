using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A stretch of random play in a world full of trouble. The seed alone decides the people, the language, the city, the event that
/// is on and all that happens.
/// </summary>
internal sealed class Survival : IDisposable
{
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private const int PatienceInSeconds = 20, WaysHome = 80, Lessons = 600;

    private const int Beginners = 6;

    // Of each drawer, out or in.
    private const int Slides = 10, FramesPerSlide = 60;

    // Between two changes of the window's size.
    private const int StepsPerScreen = 10;

    private static readonly TimeSpan LongestRest = TimeSpan.FromMinutes(10);

    /// <summary>On odd ones whatever is in the middle lies on halves of pixels.</summary>
    private static readonly Vector2[] Screens =
    [
        new(1280, 720), new(1600, 900), new(1367, 769), new(1920, 1080), new(1024, 768), new(1281, 721), new(1920, 1200),
    ];

    private static readonly StartingWorld[] SmallCities = [
        StartingWorld.HeadStart, StartingWorld.AfterTutorial, StartingWorld.Fresh];

    /// <summary>
    /// The beginnings of the problems that a bad connection may well cause: a purchase went wrong, a reply came twice, a picture
    /// or a screen's data never came, or a fellowship ended while the player was offline.
    /// </summary>
    private static readonly string[] Expected =
    [
        "OnBuyFailed_", "OnShopOpenedFailed_", "ProductIdNotFoundInStore", "MergeOrderUnknown", "GuildChatNotFound", "Crm",
        "AssetDownloadFailed", "Routine of CoroutineService on CoroutineService: The server did not send",
        .. from screen in (GameStateId[])[GameStateId.Visiting, GameStateId.WorldMap, GameStateId.TechTree, GameStateId.Spire]
           select $"GameStateTransitionFailed: The switch to {screen} failed: The server did not send",
    ];

    private readonly TestClient client;
    private readonly Random chance;
    private readonly List<string> diary = [];
    private readonly HashSet<string> known = [];
    private readonly RandomHands hands;
    private readonly Ledger ledger = new();
    private readonly Troubles troubles;
    private readonly Race people;
    private readonly Market market;

    private readonly int seed;
    private IStompSocketService? socket;
    private ScreenWatch? screen;

    /// <param name="host">Whose world the player shares, if any.</param>
    /// <param name="keepsWorld">Whether the world may be killed.</param>
    public Survival(int seed, Survival? host = null, bool keepsWorld = true)
    {
        this.seed = seed;
        var events = WorldOptions.CurrencyEvents.ToList();
        chance = new Random(seed);
        people = seed % 2 == 0 ? Race.Humans : Race.Elves;
        market = host?.market ?? (seed / 2 % 2 == 0 ? Market.US_MARKET : Market.DE_MARKET);
        var city = seed % Beginners == 0 ? SmallCities[seed / Beginners % SmallCities.Length] : StartingWorld.Advanced;
        var places = host is null ? Outing.All : Outing.Sociable;
        var favourite = places[seed % places.Length];
        var firstEvent = favourite.Event ?? events[seed % events.Count];
        diary.Add($"seed {seed}: {people}, {market}, {city}, {firstEvent}, {favourite}");
        client = host is null ? TestClient.WithWorld(city, Rebind, null, firstEvent, keepsWorld: keepsWorld)
            : TestClient.Beside(host.client, Rebind);
        client.RunUntil(GameStateId.RaceSelection);
        Watch();
        troubles = new Troubles(client, chance, diary);
        hands = new RandomHands(client, chance, diary, favourite, troubles, Blame);
        if (host is null)
            client.Watch = ledger.Check;

        static void Rebind(Container container) => container.Bind<IBackgroundExecutor>().ToInstance(new AtOnce());
    }

    /// <summary>The names of the windows that have opened.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>The names of those that have not.</summary>
    public IEnumerable<string> Unseen => DialogHelper.WindowsWithTemplates().Concat(PlainWindows.Shipped.Keys).Except(Seen);

    public HashSet<GameStateId> Entered { get; } = [];

    /// <summary>The requests that have reached the world.</summary>
    public HashSet<string> Sent { get; } = [];

    /// <summary>What went wrong, each with what had been done before it.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>All that there are.</summary>
    public static IEnumerable<string> Requests => ServiceCatalogue.RequestTypes.Select(type => $"{ServiceMethod.Of(type)}");

    private bool HasWindows => client.Get<IDialogModelDataProvider>().HasOpenDialogs;

    /// <summary>Some windows, such as the payment's, come before the blocker.</summary>
    private bool IsBlocked => client.Get<ILoadingBlocker>().IsShown()
        && client.Stage.Get<EventSystem>().Raycast(client.Stage.ScreenSize / 2)?.GetInParents<LoadingBlocker>() is not null;

    private bool IsConnected => socket?.State == StompSocketServiceState.Connected;

    private bool IsLearning => client.Get<ITutorialModelDataProvider>().IsTutorialCurrentlyActive;

    /// <summary>What is in the player's hand has left its place for the client only.</summary>
    private bool IsEditing => client.Get<ICityActionStateDataProvider>().CurrentState is { IsEditing: true };

    private bool IsInTransition => client.Get<IGameStateMachine>().IsInTransition();

    /// <summary>The seeds that TESSARY_SEEDS asks for, such as "1-40" or "17".</summary>
    public static IEnumerable<int> SeedsOr(string otherwise)
    {
        var asked = (Environment.GetEnvironmentVariable("TESSARY_SEEDS") ?? otherwise).Split('-').Select(int.Parse).ToList();
        return Enumerable.Range(asked[0], asked[^1] - asked[0] + 1);
    }

    /// <summary>How to play it again.</summary>
    public static string Command(int seed, int steps, bool isTogether = false) =>
        $"TESSARY_SEEDS={seed} TESSARY_STEPS={steps} {(isTogether ? "TESSARY_TOGETHER=1 " : "")}dotnet run --project benchmarks -c Release Survival";

    /// <summary>Two players in one world at once. They go home one after the other, since a week passes on the way.</summary>
    public static List<string> RunTogether(int seed, int steps)
    {
        using var host = new Survival(seed, keepsWorld: false);
        using var rest = new Barrier(2);
        var guest = Task.Factory.StartNew(
            () =>
            {
                using var guest = new Survival(seed + 1, host);
                guest.Try(() => guest.Play(steps));
                rest.SignalAndWait(LongestRest);
                rest.SignalAndWait(LongestRest);
                guest.Try(guest.Return);
                return guest.Faults;
            },
            TaskCreationOptions.LongRunning);
        host.Try(() => host.Play(steps));
        rest.SignalAndWait(LongestRest);
        host.Try(host.Return);
        rest.SignalAndWait(LongestRest);
        return [.. host.Faults, .. guest.GetAwaiter().GetResult()];
    }

    public void Run(int steps) => Try(() =>
    {
        Play(steps);
        Return();
    });

    public void Dispose()
    {
        if (PictureFolder is not null)
            File.WriteAllLines(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"survival-{seed}.txt"), diary);
        screen?.Dispose();
        client.Dispose();
    }

    private void Watch()
    {
        // As in the window.
        client.Stage.DecodesAhead = true;
        socket = null;
        screen?.Dispose();
        screen = new ScreenWatch(client.Stage);
        client.Get<DialogOpenedSignal>().Listen(window => Seen.Add(window!.DialogName));
        client.Get<GameStateChangedSignal>().Listen(state => Entered.Add(state));
        client.Get<StompClientConnectedSignal>().Listen(connected => socket = connected);
    }

    private void Try(Action act)
    {
        try
        {
            act();
        }
        catch (Exception failure) when (failure is TimeoutException or InvalidOperationException)
        {
            Blame($"{failure}");
        }
    }

    private void Play(int steps)
    {
        Found();
        if (chance.Next(4) > 0)
            troubles.Join();
        for (var step = 0; step < steps; step++)
        {
            if (step % StepsPerScreen == 0)
                Resize(Screens[(seed + step / StepsPerScreen) % Screens.Length]);
            troubles.Happen();
            if (IsLearning && chance.Next(3) == 0)
                Learn();
            else
                hands.Act();
            Pass(chance.Next(1, 60));
            if (client.Stage.QuitRequested)
                Restart("start again after quitting");

            // The world does not remember them for long.
            if (step % 50 == 49)
                Sent.UnionWith(Requests.Except(Sent).Where(request => client.World.Faults.Seen(request) > 0).ToList());
        }

        troubles.End();
    }

    private void Resize(Vector2 screen)
    {
        diary.Add($"make the window {screen.X} × {screen.Y}");
        client.Stage.ScreenSize = screen;
    }

    private void Return()
    {
        GoHome();
        SlideDrawers();
        Compare();
    }

    /// <summary>
    /// Opens and closes what slides over the screen's edges. It touches an edge from outside for milliseconds only, so frames are
    /// short, of any length, and each is drawn. In a window of this size pictures stay as wide as they are, and are copied.
    /// </summary>
    private void SlideDrawers()
    {
        Resize(new(960, 540));
        var frameLength = client.Host.FrameLength;
        foreach (var drawer in client.Stage.Scenes.FindAll<SidePanelMediator>())
        {
            for (var frame = 0; frame < Slides * FramesPerSlide; frame++)
            {
                if (frame % FramesPerSlide == 0)
                    hands.Pull(drawer);
                client.Host.FrameLength = TimeSpan.FromMilliseconds(chance.Next(1, 12));
                client.Host.RunFrames();
                screen!.Draw();
            }
        }

        client.Host.FrameLength = frameLength;
        Pass(1);
    }

    /// <summary>A lost request can end in a question on the way.</summary>
    private void Found()
    {
        client.Get<SelectedMarketCommand>().Execute(market);
        client.Get<DoPlayNowCommand>().Execute(people);
        client.RunUntil(() => HasWindows || (client.State is GameStateId.City && !IsInTransition));
    }

    private void Restart(string why)
    {
        diary.Add(why);
        troubles.End();
        client.Restart();
        Watch();
        known.Clear();
        client.RunUntil(() => client.State is GameStateId.City or GameStateId.RaceSelection or GameStateId.Login);
    }

    private void Pass(int frames)
    {
        client.Host.RunFrames(frames);
        AwaitTheScreen();
        if (screen?.FindStale() is { } stale)
            Blame(stale);
        if (screen?.FindCutNumber() is { } cut && known.Add(cut))
            Blame(cut);
        while (ledger.Mistakes.TryDequeue(out var mistake))
            Blame(mistake);
        foreach (var problem in client.Problems)
        {
            if (known.Add(problem) && !Array.Exists(Expected, problem.StartsWith))
                Blame($"{problem}\n{client.Tracker.Traces.Find(trace => problem.StartsWith(trace.Split('\n')[0]))}");
        }
    }

    /// <summary>Under a blocker or a loading screen a player can only wait. The trouble does not last for ever.</summary>
    private void AwaitTheScreen()
    {
        var patience = client.Stage.Time.Elapsed + PatienceInSeconds;
        client.RunUntil(() =>
        {
            if (client.Stage.Time.Elapsed > patience)
                troubles.End();
            return client.Stage.QuitRequested || !(IsBlocked || (IsInTransition && !HasWindows));
        });
    }

    /// <summary>
    /// After a week nothing is about to be finished, and at noon no day ends, so that both logins see the same.
    /// </summary>
    private void GoHome()
    {
        troubles.End();
        ReachCity();

        // The store delivers at the next start what was still to be paid.
        if (diary.Contains("click PaymentSimulation: /failedSlow"))
        {
            Restart("start again for what was bought");
            ReachCity();
        }

        // News that is under way counts its remaining seconds from when it is read.
        HearAll();
        var now = client.Host.Clock.GetUtcNow();
        diary.Add("let a week pass");
        client.Host.Skip(now.Date.AddDays(8.5) - now.DateTime);
        ReachCity();
    }

    private void Learn()
    {
        diary.Add("do what the tutorial shows");
        new Pupil(client).Act();
    }

    private void ReachCity()
    {
        for (var tries = 0; tries < WaysHome; tries++)
        {
            Pass(50);
            for (var lessons = 0; IsLearning && lessons < Lessons; lessons++)
            {
                Learn();
                Pass(10);
            }

            if (client.Stage.QuitRequested)
                Restart("start again after quitting");
            else if (client.State is GameStateId.RaceSelection && !HasWindows)
                Found();
            else if (client.State is GameStateId.Login && !HasWindows)
                hands.Press("buttonChosePlayNow");
            else if (HasWindows || client.State != GameStateId.City || IsEditing)
                hands.Leave();
            else if (!IsInTransition)
                return;
        }

        throw new TimeoutException($"The city could not be reached again from {client.State}.");
    }

    private void Compare()
    {
        HearAll();
        var believed = Beliefs.Of(client);
        Restart("log in afresh");
        client.RunUntil(GameStateId.City);
        HearAll();
        var wrong = Beliefs.Differences(believed, Beliefs.Of(client));

        // Troops are told as gains, and a reply that comes twice adds them twice.
        if (diary.Contains("repeat a reply"))
            wrong.RemoveAll(each => each.StartsWith(nameof(IArmyModelDataProvider), StringComparison.Ordinal));
        if (wrong.Count > 0)
            Blame($"The client showed what the world does not hold:\n{string.Join('\n', wrong)}");
    }

    /// <summary>
    /// Sends what still waits for company, then lets the world tell what is new and waits until that has been read. The receipt
    /// comes once the world has told a client that was away what it missed.
    /// </summary>
    private void HearAll()
    {
        Pass(100);
        var player = client.Get<IOwnPlayerModelDataProvider>().Id;
        var hasHeard = false;
        client.Get<IQuorMessenger>().Subscribe<ResponseFeaturesServiceGetManifest>(_ => hasHeard = true);
        while (!hasHeard)
        {
            client.RunUntil(() => IsConnected);
            socket!.SendMessage(new StompMessage("UNSUBSCRIBE")).OnSuccess(_ => client.World.Visit(player, Tell));
            client.RunUntil(() => hasHeard || !IsConnected);
        }

        Pass(50);
        if (client.Get<IOwnGuildDataProvider>().IsInGuild && client.Get<IChatModelDataProvider>().GetGuildChatRoom() is null)
            Blame("The player's fellowship has no chat.");

        static void Tell(Turn turn)
        {
            PostStartupService.PayOwed(turn);
            turn.Responses.Add(new ResponseFeaturesServiceGetManifest { ResponseData = [] });
        }
    }

    private void Blame(string fault)
    {
        var open = client.Get<IDialogModelDataProvider>().GetOpenDialogs().Select(window => window.DialogName);
        Faults.Add(
            $"{fault}\n    {diary[0]}\n    … {string.Join("\n    ", diary.Skip(1).TakeLast(15))}\n    Open: {string.Join(", ", open)}");
        if (PictureFolder is null)
            return;
        client.Host.SavePicture(
            Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"survival-{seed}-{Faults.Count}.png"),
            new Vector2(1280, 720));
    }

    /// <summary>Leaves nothing to the scheduler.</summary>
    private sealed class AtOnce : IBackgroundExecutor
    {
        public void ExecuteAction(Action action) => action();
    }
}
