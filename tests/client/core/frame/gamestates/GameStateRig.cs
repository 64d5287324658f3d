/*
 * Plays the game's state machine in a headless client while actors and small recording commands
 * stand in for the features around it. A test starts a transition; the states then call the actors
 * and commands, which write to Calls and queue their answers on the main thread through Later.
 * Settle runs frames until the transition has ended, after which the test compares Calls, Reached,
 * Dialogs and the loaded scenes. Cast makes the bindings while the client is being built, and the
 * constructor then adds listeners that answer or record signals. The switches IsSilent,
 * IsStartupDataMissing and WhileProcessing change the answers, so they are set before the step
 * they should affect.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.GameStates.Login;
using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Setup;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Tests.Core.Frame.GameStates;

/// <summary>
/// The real frame with all twelve states, among actors that play the other features and answer in the next frame.
/// </summary>
public abstract class GameStateRig : IDisposable
{
    /// <summary>
    /// Each name is served as an empty scene, so the states can load it by name without any of the
    /// views that belong to it.
    /// </summary>
    private static readonly string[] OthersScenes =
    [
        "login_screens", "race_selection", "Download", "CityMap", "WorldMap", "TechTree", "FellowshipAdventure",
        "Spire", "Tutorial_HUD", "LeftSidePanel_HUD", "RightSidePanel_HUD", "Bottom_Right_HUD", "Bottom_center_HUD_move",
        "Bottom_left_HUD", "hud_bottom_center_buildingoptions", "Top_HUD_offers", "Player_HUD", "CityLoading", "ModuleSwitch",
        "CityToLoginSwitch",
    ];

    /// <summary>
    /// Keyed by the interface that an actor plays. Cast fills it through Play, and Role throws for
    /// an interface that was not played.
    /// </summary>
    private readonly Dictionary<Type, Actor> actors = [];
    /// <summary>
    /// Holds the latest instance per id: reaching a state again overwrites its entry, and
    /// LiveStates then judges only the newer one.
    /// </summary>
    private readonly Dictionary<GameStateId, IGameState> states = [];
    /// <summary>
    /// It is never signed to a command, so refusing its id plays a failure that concerns none of
    /// them.
    /// </summary>
    private readonly RequestCityMapServiceUpdate otherRequest = new();
    /// <summary>
    /// Replaced by every command bound through Note, and null until the first of them runs.
    /// </summary>
    private ServerRequest? lastRequest;
    /// <summary>
    /// Goes back to false with each start-up request, so a second login has to wait for its own
    /// answer.
    /// </summary>
    private bool isStartupReceived;

    protected GameStateRig()
    {
        // Cast runs before the Client property is assigned. Its bindings may therefore use Client
        // only inside delegates that run later, not while binding.
        Client = TestClient.Idle(Cast, client =>
        {
            client.Content.With("scenes/MainScene.xml", """<Scene><InjectionContext with="StatesOnlyInstaller" /></Scene>""");
            Array.ForEach(OthersScenes, name => client.Content.With($"scenes/{name}.xml", "<Scene />"));
        });
        // The state is read inside the signal, which relies on the model already holding the new
        // state when the signal fires.
        Client.Get<GameStateChangedSignal>().Listen(id =>
        {
            Reached.Add(id);
            states[id] = Client.Get<IGameStateModelDataProvider>().CurrentGameState!;
        });
        // This listener and the next two play the views: a request to build something is answered
        // by its completion signal, queued instead of fired within the request itself.
        Client.Get<CityGameStateLoadAllEntitiesCommand>()
            .Listen(() => Later(Client.Get<CityEntityViewsAsyncCreateCompletedSignal.Trigger>().Fire));
        Client.Get<WorldMapInitializedSignal>()
            .Listen(() => Later(Client.Get<WorldMapFinishedInitializationSignal.Trigger>().Fire));
        Client.Get<VisitedCityStartLoadingBuildingsCommand>()
            .Listen(() => Later(Client.Get<VisitedCityBuildingsLoadedSignal.Trigger>().Fire));
        Client.Get<CrmDisplayPointReachedSignal>().Listen(point => Calls.Add($"DisplayPoint({point})"));
        Client.Get<StartupTrackingStepUpdatedSignal>().Listen(step => Calls.Add(step.Name));
    }

    protected TestClient Client { get; }

    /// <summary>What the actors were told, the commands that were executed and the start-up steps, in order.</summary>
    protected List<string> Calls { get; } = [];

    protected List<GameStateId> Reached { get; } = [];

    protected List<DialogData> Dialogs { get; } = [];

    /// <summary>While set, nothing that the states wait for arrives.</summary>
    protected bool IsSilent { get; set; }

    /// <summary>Runs while the start-up data is processed.</summary>
    protected Action? WhileProcessing { get; set; }

    /// <summary>Whether the start-up request is answered without its data.</summary>
    protected bool IsStartupDataMissing { get; set; }

    protected IGameStateMachine Machine => Client.Get<IGameStateMachine>();

    /// <summary>Of those that were ever current, the ones that are not unloaded.</summary>
    protected IEnumerable<GameStateId> LiveStates =>
        states.Values.Where(state => state.Status != GameStateStatus.UNINITIALIZED).Select(state => state.Id);

    /// <summary>
    /// Drops the main scene and every name with "hud" in any casing, such as Top_HUD_offers.
    /// Ordinal sorting makes the result independent of load order, so tests can compare it with a
    /// literal list.
    /// </summary>
    protected IEnumerable<string> ScenesButHuds => Client.Scenes
        .Where(name => name != SceneNames.Main && !name.Contains("hud", StringComparison.OrdinalIgnoreCase))
        .Order(StringComparer.Ordinal);

    public void Dispose() => Client.Dispose();

    /// <summary>
    /// Gives a test the actor behind an interface, so that it can replace an answer set in Cast.
    /// </summary>
    protected Actor Role<T>() => actors[typeof(T)];

    /// <summary>
    /// Returns only after the transition has ended. A test that wants to look at or disturb a
    /// running one calls Machine.GotoState itself.
    /// </summary>
    protected void Go(GameStateId id)
    {
        Machine.GotoState(id);
        Settle();
    }

    protected void Settle()
    {
        // Without a transition under way this returns before running a frame, so whatever starts
        // one must already have taken effect. The limit of 500 rounds turns a wait that never ends
        // into a failure that lists the client's problems.
        for (var frame = 0; Machine.IsInTransition(); frame++)
        {
            Assert.True(frame < 500, $"The transition never ended: {string.Join('\n', Client.Problems)}");
            Client.Host.RunFrames();
        }
    }

    /// <summary>Logs out as the account controller does.</summary>
    protected void LogOut()
    {
        // Stopping the coroutines can cut a scene load short and leave it counted as running. The
        // count is therefore reset before the signal lets the next state load anything.
        Client.Get<ICoroutineService>().StopAllCoroutines();
        SceneLoadUtil.ResetSceneLoadingCount();
        Client.Get<LogoutSignal.Trigger>().Fire();
    }

    /// <summary>
    /// Only fires the signal; callers run Settle afterwards to follow the transition it causes.
    /// </summary>
    protected void LogIntoWorld(bool needsRace = false) => Client.Get<PlayerLoggedIntoWorldSignal.Trigger>().Fire(
        Actor.Of<ICurrentWorld>().Answer("NeedsRaceSelection", needsRace).Answer("World", Actor.Of<IWorld>())
            .As<ICurrentWorld>());

    /// <summary>
    /// With true, a command bound through Note must have run before, or there is no request whose
    /// id could be refused.
    /// </summary>
    protected void Refuse(bool isWhatWasAsked) =>
        Client.Stage.Get<RequestOwners>().Refuse((isWhatWasAsked ? lastRequest! : otherRequest).RequestId, null);

    /// <summary>
    /// Calls with other names are ignored, but a repeated expected name fails: for A, B the calls
    /// A, X, B pass, while A, B, A do not.
    /// </summary>
    protected void AssertInOrder(params string[] expected) => Assert.Equal(expected, Calls.Where(expected.Contains));

    /// <summary>
    /// IsSilent is read when the answer is queued, so setting it does not hold back answers that
    /// are already in the queue.
    /// </summary>
    private void Later(Action answer)
    {
        if (!IsSilent)
            MainThreadQueueService.QueueOnMainThread(answer);
    }

    private void Cast(Container container)
    {
        container.MakeStandIn = StandIns.Of;
        Actor Play<T>() where T : class => actors[typeof(T)] = Actor.Bind<T>(container, Calls);
        // Binds a command that records its name, signs a new request for Refuse and then queues
        // its answer. Without an answer, whoever waits for the command goes on waiting until a
        // test refuses the request or ends the wait otherwise.
        void Note<T>(Action? then = null) where T : Command => container.BindCommand<T>().To((Container _) => () =>
        {
            Calls.Add(typeof(T).Name);
            Client.Stage.Get<RequestOwners>().Sign(lastRequest = new RequestCityMapServiceUpdate());
            if (then is not null)
                Later(then);
        });

        Play<IAccountController>();
        Play<IAccountModelDataProvider>().Answer("HasExistingSession", true);
        Play<IMarketModelDataProvider>().Answer("HasMarketConnectionInfo", true).Answer("IsLoggedIntoWorld", true);
        Play<IOperatingSystemDeprecationService>();
        Play<IStaticDataManager>();
        Play<IAllAssetsProvider>().Answer("IsInitialized", true);
        Play<IQuorAssetDownloadManager>();
        Play<IQuorAssetDownloader>();
        Play<IAssetDownloadStatusDataProvider>();
        // A function rather than a fixed value, because the field changes after the binding and
        // has to be read at each call.
        Play<IStartupModelDataProvider>().Answer("IsStartupReceived", _ => isStartupReceived);
        Play<IDialogModelDataProvider>();
        Play<ICityMapCameraController>();
        Play<ITutorialModelDataProvider>();
        Play<IDiplomacyDataProvider>();
        Play<IBattleResultModelDataProvider>().Answer("GetBattleResult", Actor.Of<ISpireBattleResult>());
        Play<ISpireDataProvider>().Answer("HasEncounterData", true).Answer("IsOpen", true);
        Play<IQuorMessenger>().Answer("SendBackendMessage", Send);

        container.BindCommand<GetStartupDataCommand>().To((Container _) => RequestStartupData);
        container.BindCommand<ProcessStartupDataCommand>().To((Container _) => ProcessStartupData);
        Note<WorldMapStartupCommand>(() => Client.Get<WorldMapDataLoadedSignal.Trigger>().Fire());
        Note<LoadTechTreeStartupCommand>(() => Client.Get<TechTreeScrollViewInitializedSignal.Trigger>().Fire());
        Note<RequestVisitedPlayersCityCommand>(() => Client.Get<VisitedPlayersCityDataChangedSignal.Trigger>().Fire());
        Note<SpireGetDataCommand>(() => Client.Get<SpireDataUpdatedSignal.Trigger>().Fire());
        Note<GetPendingRewardsCommand>();
        Note<StartTutorialCommand>();
        Note<CompleteTutorialCommand>();
        Note<CityDeselectEntityCommand>();
        // The delegate in Note takes no arguments, so commands with parameters are bound by hand
        // with a matching signature.
        container.BindCommand<CheckVersionCommand>()
            .To((Container _) => (Market _, IBackendRequestSettings? _) => Calls.Add("CheckVersion"));
        container.BindCommand<RetreatBattleCommand>().To((Container _) => (int id) => Calls.Add($"Retreat({id})"));
        container.BindCommand<OpenUnrecoverableErrorPopupCommand>()
            .To((Container _) => (IError? _) => Calls.Add("UnrecoverableError"));
        container.BindCommand<OpenDialogCommand>()
            .To((Container _) => (DialogData data, Action<OpenedDialogData>? _) => Dialogs.Add(data));
    }

    private void RequestStartupData()
    {
        Calls.Add("GetStartupData");
        // Cleared before the answer is queued. If the data is to be missing, the signal fires
        // instead and the flag stays false.
        isStartupReceived = false;
        Later(IsStartupDataMissing ? Client.Get<StartupDataMissingSignal.Trigger>().Fire : () => isStartupReceived = true);
    }

    private void ProcessStartupData()
    {
        // Runs before the call is recorded, so a hook that throws leaves no ProcessStartupData in
        // Calls.
        WhileProcessing?.Invoke();
        Calls.Add("ProcessStartupData");
    }

    private object? Send(object?[] call)
    {
        // The last argument must be the array of requests; each is recorded by its type name, in
        // sending order.
        Calls.AddRange(((ServerRequest[])call[^1]!).Select(request => request.GetType().Name));
        return null;
    }

    /// <summary>
    /// Named by the main scene's injection context, which is how these bindings reach the client.
    /// </summary>
    private sealed class StatesOnlyInstaller : Component, IInstaller
    {
        public void InstallBindings(Container container)
        {
            // Both are used through static calls, so they are set up here for each client before a
            // scene is loaded or an answer is queued.
            SceneLoadUtil.Initialize(container);
            MainThreadQueueService.Initialize();
            container.Bind<ICoroutineService>().To<CoroutineService>();
            container.Bind<IPerformanceTrackerService>().To<DummyPerformanceTracker>();
            container.Bind<CityScenes>().ToSelf();
            container.Bind<INextScenes>().To<CityScenes>();
            container.Bind<CityArrival>().ToSelf();
            new GlobalGameConfiguration().Install(container);
            new MasterTrackingConfiguration().Install(container);
            new CityLoadingConfiguration().Install(container);
            new RunningActivitiesConfigurationMapping().Install(container);
            new StartupSetupConfigurationMapping().Install(container);
        }
    }
}
