namespace Tessary.Client.Core.Frame.Scenes;

/// <summary>Loads and unloads scenes in coroutines. The components of a loaded scene are injected before they start.</summary>
public static class SceneLoadUtil
{
    /// <summary>
    /// Whether a scene is loading. Ignores loads that began before the last <see cref="ResetSceneLoadingCount"/>.
    /// </summary>
    public static bool IsLoadingScene => Current.Counted.Count > 0;

    /// <summary>The names of the scenes that are loading, each followed by ", ". For error reports.</summary>
    public static string SceneLoadingStack => string.Concat(Current.Counted.Select(load => load.Name + ", "));

    private static State Current => Stage.Current.Get<State>();

    private static SceneSet Scenes => Stage.Current.Scenes;

    public static void Initialize(Container container) => Current.Container = container;

    public static void ResetSceneLoadingCount() => Current.Counted.Clear();

    public static IEnumerator LoadSceneAdditiveAsync(string name, Action<Scene>? callback = null) =>
        LoadSceneAsync(name, SceneLoadMode.Additive, callback);

    /// <summary>Loads the scene in addition to the loaded ones, unless it is already loaded or loading.</summary>
    public static IEnumerator LoadSceneIfMissing(string name)
    {
        // First waits for loads of the same scene, and for loads that will replace all scenes.
        while (Current.Pending.Find(load => load.Name == name || load.Mode == SceneLoadMode.Single) is { } load)
            yield return load.Operation;
        if (!Scenes.IsLoaded(name))
            yield return LoadSceneAdditiveAsync(name);
    }

    /// <summary>Loads a scene. If the coroutine is stopped, the scene is still loaded, but the callback is not called.</summary>
    public static IEnumerator LoadSceneAsync(string name, SceneLoadMode mode, Action<Scene>? callback = null)
    {
        ErrorTracking.Log("Loading async scene: " + name);
        var load = new Load(name, mode, SceneManager.LoadSceneAsync(name, mode));
        Current.Pending.Add(load);
        Current.Counted.Add(load);
        yield return load.Operation;
        if (load.Operation.Scene is { IsLoaded: true } scene)
            callback?.Invoke(scene);
        else if (load.Operation.Scene is null)
            Log.Error($"Loaded scene {name} is invalid");
    }

    /// <summary>Does nothing if the scene is neither loaded nor loading.</summary>
    public static IEnumerator UnloadSceneIfLoaded(string name)
    {
        if (IsLoadedOrComing(name))
            yield return Scenes.Unload(name);
    }

    public static void UnloadSceneIfLoadedWithoutYield(string name)
    {
        if (IsLoadedOrComing(name))
            Scenes.Unload(name);
    }

    /// <summary>Makes a loaded scene the active one, to which new nodes without a parent are added.</summary>
    public static void SetActiveScene(string name)
    {
        if (Scenes.Find(name) is { } scene)
            Scenes.Active = scene;
    }

    private static bool IsLoadedOrComing(string name) =>
        Scenes.IsLoaded(name) || Current.Pending.Exists(load => load.Name == name);

    private sealed record Load(string Name, SceneLoadMode Mode, SceneOperation Operation);

    private sealed class State
    {
        public State() => Scenes.SceneLoaded += OnSceneLoaded;

        public Container? Container { get; set; }

        public List<Load> Pending { get; } = [];

        public List<Load> Counted { get; } = [];

        private void OnSceneLoaded(Scene scene, SceneLoadMode mode)
        {
            if (Pending.Find(load => load.Name == scene.Name) is not { } load)
                return;
            Pending.Remove(load);
            Counted.Remove(load);
            ErrorTracking.Log("Finished async scene loading: " + scene.Name);
            foreach (var root in scene.Roots.ToArray())
                Container?.InjectTree(root);
        }
    }
}
