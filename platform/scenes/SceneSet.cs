namespace Tessary.Platform.Scenes;

/// <summary>
/// The loaded scenes. Once per frame, before the updates, requested scenes are loaded and unloaded in the order of the requests.
/// </summary>
public sealed class SceneSet
{
    private readonly Stage stage;
    private readonly List<Scene> loaded = [];
    private readonly Queue<SceneOperation> operations = new();
    private Scene? active;

    internal SceneSet(Stage stage)
    {
        this.stage = stage;
        Persistent = new Scene(stage, "Persistent");
    }

    /// <summary>Raised after the components of a new scene have woken, and before their start hooks run.</summary>
    public event Action<Scene, SceneLoadMode>? SceneLoaded;

    /// <summary>Raised after a scene's nodes were destroyed.</summary>
    public event Action<Scene>? SceneUnloaded;

    /// <summary>The loaded scenes, oldest first, without <see cref="Persistent"/>.</summary>
    public IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>The scene whose nodes stay when a new scene replaces all others (<see cref="SceneLoadMode.Single"/>).</summary>
    public Scene Persistent { get; }

    /// <summary>
    /// The scene to which new nodes without a parent belong. A scene that is loaded with <see cref="SceneLoadMode.Single"/>
    /// becomes active. If no scene is active, the oldest loaded scene becomes active, or a new scene without a name.
    /// </summary>
    public Scene Active
    {
        get => active ??= loaded.Count > 0 ? loaded[0] : Open("");
        set => active = value.IsLoaded ? value : throw new ArgumentException($"The scene {value} is not loaded.", nameof(value));
    }

    private IEnumerable<Node> Roots => loaded.Append(Persistent).SelectMany(scene => scene.Roots);

    /// <summary>
    /// Loads <c>scenes/name.xml</c>. If the file does not exist, that is logged and an empty scene is loaded, so that code that
    /// waits for the scene can continue.
    /// </summary>
    public SceneOperation Load(string name, SceneLoadMode mode = SceneLoadMode.Single) => Enqueue(() => LoadNow(name, mode));

    /// <summary>
    /// Reads the files of scenes and templates in advance on a worker thread, so that loading them later takes less time.
    /// Pictures are not decoded before they are drawn, because players see many of them late or never.
    /// </summary>
    public void Prepare(IEnumerable<string> names, IEnumerable<string> templates)
    {
        if (!stage.DecodesAhead)
            return;
        Task.Run(() =>
        {
            using var scope = Texture.PutOffDecoding();
            var coming = names.Select(name => Template.LoadScene(stage.Assets, name))
                .Concat(templates.Select(stage.Assets.Load<Template>));
            foreach (var template in coming.TakeWhile(_ => !stage.QuitRequested))
                template?.Prepare();
        });
    }

    /// <summary>Unloads the oldest scene of that name, if there is one when the request is carried out.</summary>
    public SceneOperation Unload(string name) => Enqueue(() => Find(name) is { } scene ? UnloadNow(scene) : null);

    public SceneOperation Unload(Scene scene) => Enqueue(() => scene.IsLoaded ? UnloadNow(scene) : null);

    public Scene? Find(string name) => loaded.Find(scene => scene.Name == name);

    public bool IsLoaded(string name) => Find(name) is not null;

    /// <summary>Finds all components of a type in all scenes. Visits every node, so it is too slow for every frame.</summary>
    public List<T> FindAll<T>(bool includeInactive = false) where T : class =>
        [.. Roots.Where(root => includeInactive || root.ActiveSelf).SelectMany(
            root => root.GetAllInChildren<T>(includeInactive))];

    /// <summary>The first active node with that tag.</summary>
    public Node? FindByTag(string tag) =>
        Roots.SelectMany(root => root.SelfAndDescendants()).FirstOrDefault(node => node.Tag == tag && node.IsActiveInHierarchy);

    /// <summary>The first node with that path from the top of any scene, such as "Hud/Bar".</summary>
    public Node? FindByPath(string path) =>
        loaded.Append(Persistent).Select(scene => scene.Holder.Find(path)).FirstOrDefault(node => node is not null);

    /// <summary>Carries out the requests to load or unload scenes. Returns whether there were any.</summary>
    internal bool FinishOperations()
    {
        var due = operations.Count;
        for (var i = 0; i < due; i++)
        {
            var operation = operations.Dequeue();
            operation.Finish(operation.Work());
        }

        return due > 0;
    }

    internal void DestroyAll()
    {
        foreach (var scene in loaded.Append(Persistent).ToArray())
            Empty(scene);
    }

    private static void Empty(Scene scene)
    {
        foreach (var root in scene.Roots.ToArray())
            root.DestroyNow();
        scene.Holder.DestroyNow();
    }

    private static void Announce<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, "A scene listener");
            }
        }
    }

    private SceneOperation Enqueue(Func<Scene?> work)
    {
        var operation = new SceneOperation(work);
        operations.Enqueue(operation);
        return operation;
    }

    private Scene Open(string name)
    {
        var scene = new Scene(stage, name);
        loaded.Add(scene);
        return scene;
    }

    private Scene LoadNow(string name, SceneLoadMode mode)
    {
        if (mode == SceneLoadMode.Single)
        {
            foreach (var old in loaded.ToArray())
                UnloadNow(old);
        }

        var scene = Open(name);
        if (mode == SceneLoadMode.Single)
            active = scene;
        if (Template.LoadScene(stage.Assets, name) is { } template)
            template.InstantiateInto(scene);
        else
            ContentMistakes.Report($"scenes/{name}.xml is missing");
        Announce(SceneLoaded, listener => listener(scene, mode));
        return scene;
    }

    private Scene UnloadNow(Scene scene)
    {
        loaded.Remove(scene);
        if (active == scene)
            active = null;
        Empty(scene);
        Announce(SceneUnloaded, listener => listener(scene));
        return scene;
    }
}
