/*
 * Tests loading and unloading of scenes through coroutines, above all when a load is stopped half
 * way or asked for twice. A probe in the only scene records whether it was injected before it
 * started, and the host's frames move the loads on.
 */
namespace Tessary.Client.Tests.Core.Frame.Scenes;

public sealed class SceneLoadUtilTests : IDisposable
{
    private readonly HeadlessHost host = new(new MemorySource().With("scenes/Probe.xml", "<Scene><InjectionProbe /></Scene>"));
    private readonly CoroutineService routines;

    public SceneLoadUtilTests()
    {
        routines = new Node().Add<CoroutineService>();
        SceneLoadUtil.Initialize(new Container { MakeStandIn = StandIns.Of });
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_load_gets_its_own_scene_injected_even_if_an_earlier_one_was_cut_off()
    {
        Scene? mine = null;
        // Stopping the coroutine does not call off the scene itself: its callback must stay
        // silent, yet the scene still arrives.
        routines.StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync("Probe", _ => Assert.Fail("It was stopped."))).Stop();
        SceneLoadUtil.ResetSceneLoadingCount();
        Assert.False(SceneLoadUtil.IsLoadingScene);
        routines.StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync("Probe", scene => mine = scene));
        // Only the second load is listed, which shows that the reset removed the stopped one.
        Assert.Equal("Probe, ", SceneLoadUtil.SceneLoadingStack);

        host.RunFrames();

        Assert.Same(host.Stage.Scenes.Loaded[^1], mine);
        // Two probes, one from the stopped load and one from the finished load, and both were
        // injected in time.
        Assert.Equal([true, true], host.Stage.Scenes.FindAll<InjectionProbe>().Select(probe => probe.StartedInjected));
        Assert.False(SceneLoadUtil.IsLoadingScene);
        Assert.Empty(host.Log.Errors);
    }

    [Fact]
    public void A_scene_on_its_way_is_not_loaded_twice_and_can_be_unloaded()
    {
        routines.StartCoroutine(SceneLoadUtil.LoadSceneIfMissing("Probe"));
        // Asked for again before the first load has arrived, so a check of the loaded scenes alone
        // would not prevent a second copy.
        routines.StartCoroutine(SceneLoadUtil.LoadSceneIfMissing("Probe"));
        host.RunFrames(3);
        Assert.Single(host.Stage.Scenes.FindAll<InjectionProbe>());
        SceneLoadUtil.UnloadSceneIfLoadedWithoutYield("Probe");
        host.RunFrames();

        routines.StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync("Probe")).Stop();
        // Unloads while the scene is still on its way and its coroutine is gone; it must not turn
        // up afterwards.
        SceneLoadUtil.UnloadSceneIfLoadedWithoutYield("Probe");
        host.RunFrames();

        Assert.False(host.Stage.Scenes.IsLoaded("Probe"));
    }

    private sealed class InjectionProbe : Component
    {
        private bool isInjected;

        public bool StartedInjected { get; private set; }

        /// <summary>
        /// Keeps the value as it was at the start, so an injection that comes too late still shows
        /// as false.
        /// </summary>
        protected override void OnStart() => StartedInjected = isInjected;

        [Inject]
        private void Initialize() => isInjected = true;
    }
}
