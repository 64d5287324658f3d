/*
 * Checks what a player sees while scenes change: hints, the stage counter with its bar, and the
 * background picture. The constructor builds an idle client with an actor for the assets and an
 * elven player; Show then loads a loading scene through the client's own coroutine service, and
 * signals fired afterwards update the views in it. The pool's order of turns is tested directly on
 * the pool, without a scene.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Tests.Core.Frame.LoadingScreen;

public sealed class LoadingScreenTests : IDisposable
{
    private static readonly string[] Hints = ["Connect every building to the town hall with streets.", "Second", "Third"];

    private readonly TestClient client;
    /// <summary>
    /// Assigned inside the callback that TestClient.Idle runs, so it is set by the time a test
    /// begins.
    /// </summary>
    private Actor assets = null!;

    public LoadingScreenTests() => client = TestClient.Idle(container =>
    {
        assets = Actor.Bind<IAllAssetsProvider>(container);
        Actor.Bind<IPlayerIdentity>(container).Answer("Race", Race.Elves);
    });

    /// <summary>
    /// Gives "hidden" when there is no hint view or it has no text, and throws when two views exist
    /// at once.
    /// </summary>
    private string Hint => client.Stage.Scenes.FindAll<LoadingScreenHintView>().SingleOrDefault()?.Hint ?? "hidden";

    public void Dispose() => client.Dispose();

    [Theory]
    [InlineData(SceneNames.CityLoading), InlineData(SceneNames.ModuleSwitch), InlineData(SceneNames.CityToLoginSwitch)]
    public void A_loading_scene_shows_a_hint_and_lets_no_touch_through(string scene)
    {
        // A single hint leaves no choice, so the expected text is certain.
        client.Get<ILoadingHintsModelSetter>().SetLoadingHints(Hints[..1]);

        Show(scene);
        client.Host.RunFor(4);

        Assert.Equal(Hints[0], Hint);
        Assert.True(client.Stage.Get<EventSystem>().IsOverUi(new Vector2(2, 2)));
        Assert.Empty(client.Problems);
        // Pictures are saved only when the variable names a folder; otherwise the test writes
        // nothing.
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            client.Host.SavePicture(Path.Combine(folder, scene + ".png"));
    }

    [Fact]
    public void Every_hint_has_its_turn_and_one_that_was_cut_short_comes_again()
    {
        Show(SceneNames.ModuleSwitch);
        Assert.Equal("hidden", Hint);
        // The first hint is passed twice, yet the turns below must count it once.
        client.Get<ILoadingHintsModelSetter>().SetLoadingHints([.. Hints, Hints[0]]);
        var shown = new List<string> { Hint };
        // Long enough for the next hint to appear. With A shown first and B now on screen, the new
        // scene cuts B short and must show B again; another 8.1 seconds bring C, so the list holds
        // A, B, C in some order.
        client.Host.RunFor(8.1);
        var cutShort = Hint;

        Show(SceneNames.CityLoading);
        shown.Add(Hint);
        client.Host.RunFor(8.1);
        shown.Add(Hint);

        Assert.Equal(cutShort, shown[1]);
        Assert.Equal(Hints.Order(), shown.Order());
        client.Host.RunFor(8.1);
        Assert.Contains(Hint, Hints);
    }

    [Fact]
    public void The_counter_counts_numbered_stages_and_the_last_one_fills_the_bar()
    {
        Show(SceneNames.CityLoading);
        var stage = client.Get<CityLoadingStateChangedSignal.Trigger>();

        stage.Fire(CityLoadingState.LOADING_STATIC_DATA_UNITS);
        stage.Fire(CityLoadingState.LOADING_CITY);
        Assert.Contains(client.Stage.Scenes.FindAll<Text>(), label => label.Text == "Loading... 2 / 17");
        stage.Fire(CityLoadingState.LOADED_CITY_ENTITIES);

        Assert.Equal(11.65f, client.Find<ProgressBar>().Value, 0.001f);
    }

    [Fact]
    public void The_races_pool_gives_the_picture_unless_an_event_runs()
    {
        // Two different pictures tell whether the background came from the pool or from the event.
        var (pooled, tagged) = (Picture("ui/skin/star"), Picture("ui/skin/glow"));
        // One entry and no default screen leave the pool a single choice. Both halves use the same
        // sprite, so a complete background counts two images.
        var pool =
            new LoadingScreenPool { IncludeDefaultScreen = false, LoadingScreens = [new() { Left = pooled, Right = pooled }] };
        // The pool sits under the elves because the constructor's player is one. A sprite is given
        // only for the tag "winter", so without an event the pool has to provide the picture.
        assets.Answer("AreAllProvidersInitialized", true).Answer("AreAllRequiredAssetsAvailable", true)
            .Answer("IsAssetInManifest", true)
            .Answer("GetAsset", new LoadingScreenPoolSetup { ElvenLoadingScreens = pool })
            .Answer("GetUISprite", call => call[2] is "winter" ? tagged : null);
        Show(SceneNames.ModuleSwitch);
        Assert.Equal(2, client.Stage.Scenes.FindAll<Image>().Count(image => image.Sprite == pooled));

        // The key is stored before the signal, since the signal is what makes the screen look
        // again.
        PlayerPrefsHelper.SetString(LoadingScreenMediator.PLAYERPREFS_CURRENTEVENT_KEY, "winter");
        client.Get<LoadingBackgroundUpdatedSignal.Trigger>().Fire();

        Assert.Equal(2, client.Stage.Scenes.FindAll<Image>().Count(image => image.Sprite == tagged));
    }

    /// <summary>
    /// The expected text lists the index of each of five turns, with -1 for the default screen. Two
    /// entries with the default in sequence give 0, 1, -1 and start over; two in random order
    /// without it must alternate, and an empty pool gives only the default.
    /// </summary>
    [Theory]
    [InlineData(LoadingScreenPool.Order.Sequence, true, 2, "0 1 -1 0 1")]
    [InlineData(LoadingScreenPool.Order.Sequence, false, 2, "0 1 0 1 0")]
    [InlineData(LoadingScreenPool.Order.Random, false, 2, "0 1 0 1 0")]
    [InlineData(LoadingScreenPool.Order.Random, false, 1, "0 0 0 0 0")]
    [InlineData(LoadingScreenPool.Order.Random, true, 0, "-1 -1 -1 -1 -1")]
    public void A_pool_takes_turns(LoadingScreenPool.Order mode, bool withDefault, int count, string expected)
    {
        var half = Picture("ui/skin/star");
        // The entries look alike, so every one is its own object that IndexOf can tell apart.
        var entries = Enumerable.Range(0, count).Select(_ => new LoadingScreenPool.Sprites { Left = half, Right = half })
            .ToArray();
        var pool = new LoadingScreenPool { Mode = mode, IncludeDefaultScreen = withDefault, LoadingScreens = entries };

        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 5).Select(_ => Array.IndexOf(entries, pool.GetNext()))));
    }

    private Sprite Picture(string path) => client.Stage.Assets.Load<Sprite>(path)!;

    /// <summary>
    /// Single mode replaces the scene shown before, and the frames run here let the load finish
    /// before the test looks.
    /// </summary>
    private void Show(string scene)
    {
        client.Get<ICoroutineService>().StartCoroutine(SceneLoadUtil.LoadSceneAsync(scene, SceneLoadMode.Single));
        client.Host.RunFrames();
    }
}
