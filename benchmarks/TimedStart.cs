using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using System.Text.Json;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.Scenes;
using Tessary.Client.Game;
using Tessary.Platform.Drawing;
using Tessary.Platform.Hosting;
using Tessary.Platform.Injection;
using Tessary.Platform.Windowing;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// Starts the game like the real program, but without a window, and times each stage up to the first picture of the city.
/// </summary>
internal sealed class TimedStart
{
    /// <summary>This first argument makes the benchmark program time a start of the game. The data folder follows.</summary>
    public const string Switch = "--timed-start";

    private readonly List<Mark> marks = [];

    /// <summary>The end of a stage, with the totals until then. Time stamps of different processes can be compared.</summary>
    public sealed record Mark(string Stage, long Timestamp, TimeSpan Compiling, long Allocated);

    /// <summary>Starts the game. Writes a line of JSON with the marks, and a line with the peak memory in megabytes.</summary>
    public static int Run(string dataFolder)
    {
        var start = new TimedStart();
        start.Passed("the runtime starts");
        Painter.PrepareInBackground();
        start.ReachCity(dataFolder, StartingWorld.AfterTutorial);
        Console.WriteLine(JsonSerializer.Serialize(start.marks));
        Console.WriteLine(RestingCity.MegabytesOf(Environment.ProcessId, "VmHWM").ToString(CultureInfo.InvariantCulture));
        return 0;
    }

    /// <summary>Starts the game once, so that the data folder contains a player with the given city.</summary>
    public static void Prepare(string dataFolder, StartingWorld city) => new TimedStart().ReachCity(dataFolder, city);

    private void ReachCity(string dataFolder, StartingWorld city)
    {
        var door = Task.Run(() => new WorldDoor(dataFolder));
        var world = Task.Run(async () => await LocalWorld.StartAsync(
            new WorldOptions
            {
                DataFolder = dataFolder,
                Door = await door,
                StartingWorld = city,
                Seed = 1,
                // Events begin without a greeting, which would cover the city.
                IntroductionsADay = 0,
            }));
        using (var host = new HeadlessHost(dataFolder: dataFolder, decodesAhead: true))
        {
            // Short frames, because they follow each other without a pause and the game's clock must not run far ahead.
            host.FrameLength = TimeSpan.FromMilliseconds(5);
            Container container = null!;
            // Sets the client's date to today, as the world's is, so that both agree on the season.
            host.Clock.ShiftDate(TimeProvider.System.GetUtcNow() - host.Clock.GetUtcNow());
            host.Stage.Get<InjectionContext.Overrides>().Install = installed => container = installed;
            GameClient.Launch(door.Result.Address);
            host.RunUntil(() => host.Stage.Scenes.IsLoaded(SceneNames.Main), rest: WindowHost.RestWhileLoading);
            Passed("the client is installed");
            container.Resolve<PlayerLoggedIntoWorldSignal>().Listen(_ => Passed("login"));
            container.Resolve<CityLoadingStateChangedSignal>().Listen(OnLoadingState);
            Play(host, container);
            Passed("the city is entered");
            host.Stage.RunFrame(() => Texture.Paint(1920, 1080, host.Stage.Get<Renderer>().Draw).Dispose());
            Passed("its first picture, without a graphics card");
        }

        world.Result.DisposeAsync().AsTask().Wait();
        door.Result.Dispose();
    }

    private void Play(HeadlessHost host, Container container)
    {
        var model = container.Resolve<IGameStateModelDataProvider>();
        var machine = container.Resolve<IGameStateMachine>();
        host.RunUntil(() => IsIn(GameStateId.RaceSelection) || IsIn(GameStateId.City), rest: WindowHost.RestWhileLoading);
        if (IsIn(GameStateId.City))
            return;

        Passed("race selection");
        container.Resolve<DoPlayNowCommand>().Execute(Race.Humans);
        host.RunUntil(() => IsIn(GameStateId.City), rest: WindowHost.RestWhileLoading);

        bool IsIn(GameStateId state) => model.CurrentGameStateId == state && !machine.IsInTransition();
    }

    private void OnLoadingState(CityLoadingState? state)
    {
        if (state == CityLoadingState.CHECKING_CITY_ASSETS)
            Passed("static data");
        else if (state == CityLoadingState.LOADING_CITY)
            Passed("start-up data");
        else if (state == CityLoadingState.LOADING_CITY_ENTITIES)
            Passed("the scenes of city and HUD");
        else if (state == CityLoadingState.LOADED_CITY_ENTITIES)
            Passed("the views of the buildings");
    }

    private void Passed(string stage) => marks.Add(
        new Mark(stage, Stopwatch.GetTimestamp(), JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalAllocatedBytes()));
}
