using System.Collections;
using Tessary.Platform.Injection;

namespace Tessary.Platform.Tests.Scenes;

public sealed class LifecycleTests : IDisposable
{
    private readonly HeadlessHost host = new(new MemorySource()
        .With("scenes/A.xml", """<Scene><Probe name="a" /></Scene>""")
        .With("scenes/B.xml", """<Scene><Probe name="b" /></Scene>"""));

    private Trace Trace => host.Stage.Get<Trace>();

    private SceneSet Scenes => host.Stage.Scenes;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_frame_runs_in_the_promised_order()
    {
        foreach (var phase in Enum.GetValues<FramePhase>().Reverse())
            host.Stage.On(phase, () => Trace.Add(phase.ToString()));
        var probe = new Node().Add<Probe>();
        new Node("doomed").Add(new Probe { Enabled = false }).Destroy();
        probe.StartRoutine(Steps());
        Trace.Clear();

        host.Stage.RunFrame(() => Trace.Add("draw"));

        Assert.Equal(
            "Input Events start update routine Animators Tweens Effects late doomed.destroy Layout PreRender draw end",
            Trace.Take());

        IEnumerator Steps()
        {
            yield return null;
            Trace.Add("routine");
            yield return WaitForEndOfFrame.Instance;
            Trace.Add("end");
        }
    }

    [Fact]
    public void Scenes_that_are_still_being_read_ahead_load_as_any_others()
    {
        host.Stage.DecodesAhead = true;
        Scenes.Prepare(["A", "missing", "B"], []);
        Scenes.Load("B");
        Scenes.Load("A", SceneLoadMode.Additive);
        host.RunFrames();

        Assert.Equal("b.wake b.enable a.wake a.enable b.start a.start b.update a.update b.late a.late", Trace.Take());
        Assert.Empty(host.Log.Errors);
    }

    [Fact]
    public void A_loaded_scene_is_injected_and_given_data_before_it_starts()
    {
        new Node().Add<Blank>().StartRoutine(Outer());
        host.RunFrames();

        Assert.Equal("a.wake a.enable a.inject data a.start a.update a.late", Trace.Take());

        IEnumerator Outer()
        {
            yield return Load();
            Trace.Add("data");
        }

        IEnumerator Load()
        {
            var load = Scenes.Load("A", SceneLoadMode.Additive);
            yield return load;
            new Container().InjectTree(load.Scene!.Roots[0]);
        }
    }

    [Fact]
    public void An_inactive_node_is_injected_but_wakes_and_starts_only_when_switched_on()
    {
        var parent = new Node("parent");
        parent.SetActive(false);
        new Node("", parent).Add<Probe>();
        new Container().InjectTree(parent);
        host.RunFrames(2);
        Assert.Equal("inject", Trace.Take());

        parent.SetActive(true);
        parent.SetActive(false);
        host.RunFrames();
        Assert.Equal("wake enable disable", Trace.Take());

        parent.SetActive(true);
        host.RunFrames(2);
        Assert.Equal("enable start update late update late", Trace.Take());
    }

    [Fact]
    public void A_destroyed_child_counts_until_the_frame_ends_and_is_gone_for_layout()
    {
        var parent = new Node("parent");
        var probe = new Node("", parent).Add<Probe>();
        var childrenAtLayout = -1;
        host.Stage.On(FramePhase.Layout, () => childrenAtLayout = parent.Children.Count);

        probe.Node.Destroy();
        Assert.Single(parent.Children);
        host.RunFrames();

        Assert.Equal(0, childrenAtLayout);
        Assert.False(probe.IsAlive());
        Assert.Null(probe.Node.OrNull());
        Assert.Empty(Scenes.FindAll<Probe>(includeInactive: true));
    }

    [Fact]
    public void Destruction_can_be_delayed_and_reaches_components_that_never_woke()
    {
        var node = new Node();
        node.SetActive(false);
        node.Add<Probe>();
        node.Destroy(1);

        host.RunFor(0.9);
        Assert.Empty(Trace);
        host.RunFor(0.2);
        node.DestroyNow();
        Assert.Equal("destroy", Trace.Take());
    }

    [Fact]
    public void What_is_put_under_a_dying_or_dead_node_is_destroyed_too()
    {
        var parent = new Node("parent");
        Probe? late = null;
        new Node("child", parent).Add<LastWill>().Action = () => late = new Node("late", parent).Add<Probe>();
        parent.DestroyNow();
        var stray = new Node("stray");
        stray.SetParent(parent, keepWorldPlace: true);

        Assert.Equal((true, true), (late!.IsDestroyed, stray.IsDestroyed));
        Assert.Equal("late.destroy", Trace.Take());
    }

    [Fact]
    public void A_listener_that_throws_keeps_a_new_screen_size_from_nobody()
    {
        host.Stage.ScreenSizeChanged += () => throw new InvalidOperationException("on purpose");
        host.Stage.ScreenSizeChanged += () => Trace.Add("resized");

        host.Stage.ScreenSize = new Vector2(800, 600);

        Assert.Equal("resized", Trace.Take());
        Assert.Single(host.Log.Errors);
    }

    [Fact]
    public void A_single_load_replaces_all_but_persistent_nodes_whose_routines_go_on()
    {
        var survivor = new Node("survivor").Add<Blank>();
        survivor.Node.KeepAcrossScenes();
        var mortal = new Node("mortal");
        var routine = survivor.StartRoutine(Switch());
        host.RunFrames(3);

        Assert.True(routine.IsDone && survivor.IsAlive() && mortal.IsDestroyed);
        Assert.Equal(["B"], Scenes.Loaded.Select(scene => scene.Name));
        Assert.Contains("a.disable a.destroy b.wake", Trace.Take());
        Assert.Same(Scenes.Find("B"), new Node().Scene);

        IEnumerator Switch()
        {
            yield return Scenes.Load("A");
            yield return Scenes.Load("B");
        }
    }

    [Fact]
    public void A_missing_scene_is_reported_and_keeps_nobody_waiting()
    {
        var load = Scenes.Load("Nowhere", SceneLoadMode.Additive);
        host.RunFrames();

        Assert.True(load.IsDone);
        Assert.Contains("scenes/Nowhere.xml", Assert.Single(host.Log.Errors));
    }

    [Theory]
    [InlineData("wake")]
    [InlineData("inject")]
    [InlineData("start")]
    [InlineData("update")]
    [InlineData("disable")]
    [InlineData("destroy")]
    public void An_exception_in_a_hook_ends_that_call_alone(string hook)
    {
        var root = new Node("bad");
        root.Add(new Probe { ThrowsIn = hook });
        new Node("good", root).Add<Probe>();
        new Container().InjectTree(root);
        host.RunFrames();
        root.DestroyNow();

        Assert.Single(host.Log.Errors);
        Assert.Equal(8, Trace.Count(entry => entry.StartsWith("good.")));
        Assert.Equal(8, Trace.Count(entry => entry.StartsWith("bad.")));
    }

    [Fact]
    public void Pausing_and_quitting_reach_components_while_they_live()
    {
        new Node().Add<Probe>();
        host.Stage.SetPaused(true);
        host.Stage.SetPaused(true);
        host.Stage.SetPaused(false);
        host.Stage.Dispose();

        Assert.Equal("wake enable pause resume quit disable destroy", Trace.Take());
    }

    [Fact]
    public void An_idle_frame_allocates_nothing()
    {
        new Node().Add<Blank>().StartRoutine(Idle());
        host.RunFrames(5);

        var before = GC.GetAllocatedBytesForCurrentThread();
        host.RunFrames(20);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        static IEnumerator Idle()
        {
            while (true)
                yield return null;
        }
    }

    private sealed class LastWill : Component
    {
        public Action? Action { get; set; }

        protected override void OnDestroy() => Action?.Invoke();
    }
}
