namespace Tessary.Client.Core.Frame.Scenes;

/// <summary>Loads and unloads scenes as routines; a loaded scene is injected before its components start.</summary>
public static class SceneLoadUtil
{
    /// <summary>Whether a load that began since the last <see cref="ResetSceneLoadingCount"/> is still under way.</summary>
    public static bool IsLoadingScene => Current.Counted.Count > 0;

    /// <summary>The names being loaded, each followed by ", ", for diagnostics.</summary>
    public static string SceneLoadingStack => string.Concat(Current.Counted.Select(load => load.Name + ", "));

    private static State Current => Stage.Current.Get<State>();

    private static SceneSet Scenes => Stage.Current.Scenes;

    public static void Initialize(Container container) => Current.Container = container;

    public static void ResetSceneLoadingCount() => Current.Counted.Clear();

    public static IEnumerator LoadSceneAdditiveAsync(string name, Action<Scene>? callback = null) =>
        LoadSceneAsync(name, SceneLoadMode.Additive, callback);

    /// <summary>Loads the scene additively unless it is there already or on its way.</summary>
    public static IEnumerator LoadSceneIfMissing(string name)
    {
        // Waits for pending loads first: one of them may bring this scene, or replace all that are loaded now.
        while (Current.Pending.Find(load => load.Name == name || load.Mode == SceneLoadMode.Single) is { } load)
            yield return load.Operation;
        if (!Scenes.IsLoaded(name))
            yield return LoadSceneAdditiveAsync(name);
    }

    /// <summary>If the routine is stopped, the scene still arrives and is injected; only the callback is left out.</summary>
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

    /// <summary>Ends at once if the scene is neither loaded nor on its way.</summary>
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

    /// <summary>Makes the scene, if it is loaded, the one that gets new nodes without a parent.</summary>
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
