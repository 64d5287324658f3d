/*
 * Checks helpers for objects on the stage: the object pool, sprites that load late, the wiggle
 * animation and toggles bound to a model. The tests build nodes in a headless host and step its
 * frames by hand, so coroutines and animations move on only when told to. Results are read from
 * the nodes or from lists that the callbacks fill.
 */
using Tessary.Client.Core.Frame.Pools;
using Tessary.Client.Core.Frame.Sprites;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class SceneHelperTests
{
    [Fact]
    public void A_pool_refills_in_batches_resets_what_returns_and_outlives_its_scene()
    {
        using var host = new HeadlessHost(new MemorySource()
            .With("templates/Tile.xml", """<Template><Node scale="2" /></Template>""")
            .With("templates/Pool.xml", """
                <Template><WorldMapObjectPool>
                  <WorldMapObjectPool.poolObjects><Item template="Tile" amount-to-buffer="3" /></WorldMapObjectPool.poolObjects>
                </WorldMapObjectPool></Template>
                """)
            .With("scenes/Other.xml", "<Scene />"));
        var tracker = new RecordingTracker();
        var pool = host.Stage.Assets.Load<Template>("Pool")!.Instantiate<ObjectPool>();
        // Without this the pool would go with its scene, and the last check would have nothing to
        // ask.
        pool.Node.KeepAcrossScenes();

        var tile = pool.GetObjectForType("Tile")!;
        Assert.Equal(13, host.Stage.Scenes.Active.Roots.Count);
        // Parent, active state and scale are all changed here, so the later check can tell that
        // the pool put them back. The scale must return to the template's 2, not to 1.
        tile.SetParent(new Node());
        tile.SetActive(true);
        tile.LocalScale = Vector2.One;
        // A wrong name is reported and leaves the tile as it was, still active. Only the return
        // under its own name puts it back.
        pool.PoolObject(tile, "Wrong");
        Assert.True(tile.ActiveSelf);
        pool.PoolObject(tile, "Tile");

        Assert.Same(tile, pool.GetObjectForType("Tile"));
        Assert.Equal((false, null, new Vector2(2)), (tile.ActiveSelf, tile.Parent, tile.LocalScale));
        Assert.Null(pool.GetObjectForType("Wrong"));
        Assert.Equal(["WrongSceneNodeToPool", "TemplateNotFoundInPool"], tracker.ErrorNames);
        host.Stage.Scenes.Load("Other");
        host.RunFrames();
        // The pooled tiles must outlive the change of scene as well, not just the pool that hands
        // them out.
        Assert.True(pool.GetObjectForType("Tile").IsAlive());
    }

    [Fact]
    public void Sprites_wait_for_the_scene_and_only_the_last_of_a_living_owner_is_loaded()
    {
        using var host = new HeadlessHost();
        using var container = new Container { MakeStandIn = StandIns.Of };
        var routines = new Node().Add<CoroutineService>();
        container.Bind<ICoroutineService>().ToInstance(routines);
        var (view, closed) = (container.AddComponent<View>(new Node()), container.AddComponent<View>(new Node()));
        var image = view.Node.Add<Image>();
        List<string> loaded = [];
        // Starts a scene load that is still under way when the sprites are asked for, so that they
        // have to wait.
        routines.StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync("Anything"));

        view.LoadSpriteForImageAfterSceneLoad(image, () => Load("replaced"));
        // A second request for the same image replaces the first, whose loader must not run at
        // all.
        view.LoadSpriteForImageAfterSceneLoad(image, () => Load("last"));
        closed.LoadSpriteForImageAfterSceneLoad(image, () => Load("closed"));
        // The owner is gone before the load ends, so its request is dropped although the image
        // still exists.
        closed.DestroyNow();
        Assert.Empty(loaded);
        host.RunFrames(3);

        Assert.Equal(["last"], loaded);
        Assert.NotNull(image.Sprite);

        Sprite? Load(string name)
        {
            loaded.Add(name);
            return SpritesFromResources.UNKNOWN_SPRITE;
        }
    }

    [Fact]
    public void A_wiggle_rocks_until_it_is_killed_even_in_its_first_turn()
    {
        using var host = new HeadlessHost();
        var (rocked, dropped) = (new Node(), new Node());
        AnimationHelper.Wiggle.Start(rocked, 10, 0.8f);
        // Killed before a single frame has run; a first turn that was not covered by the kill
        // would leave the node tilted.
        AnimationHelper.Wiggle.Start(dropped, 10, 0.8f)!.Kill();

        // One full swing takes 0.8 seconds. The node reaches 10 after a quarter of it, at 0.2, and
        // then changes sides every 0.4 seconds: -10 at 0.6, 10 at 1.0 and -10 at 1.4.
        foreach (var (seconds, angle) in ((double, float)[])[(0.2, 10), (0.4, -10), (0.4, 10), (0.4, -10)])
        {
            host.RunFor(seconds);
            Assert.Equal(angle, rocked.LocalRotation, 0.5f);
        }

        Assert.Equal(0, dropped.LocalRotation);
    }

    [Fact]
    public void A_toggle_reports_only_what_the_model_does_not_know()
    {
        using var host = new HeadlessHost();
        var toggle = new Node().Add<Toggle>();
        var model = true;
        List<bool> changes = [];
        toggle.InitializeWithListener(() => model, changes.Add);
        Assert.True(toggle.IsOn);

        // The model is assigned before the toggle, so the toggle's change agrees with it and is
        // not reported. The next line turns the toggle on while the model still says false, and
        // that is the one change expected.
        toggle.IsOn = model = false;
        toggle.IsOn = true;

        Assert.Equal([true], changes);
    }

    /// <summary>
    /// Adds nothing of its own; it only gives the tests a component of the subscriber type to
    /// create and destroy.
    /// </summary>
    private sealed class View : SceneObjectWithSignalSubscriber;
}
