namespace Tessary.Platform.Templates;

/// <summary>
/// A tree of nodes that is described in XML and can be copied any number of times. <c>content/README.md</c> explains the format.
/// Mistakes in the XML are logged with their file and line. The rest of the template still works.
/// </summary>
public sealed class Template : IAsset<Template>, IRestingAsset
{
    private readonly Func<Draft> draft;
    private readonly FrameTime time = Stage.Current.Time;
    private Blueprint? blueprint;
    private double usedAt;
    private bool isWatched;

    private Template(string path, Func<Draft> draft) => (Path, this.draft) = (path, draft);

    public static Template Placeholder => new("Missing", () =>
    {
        var draft = new Draft(Stage.Current.Assets);
        draft.Add(typeof(BrokenTemplate), default);
        return draft;
    });

    /// <summary>The path from which the template was loaded.</summary>
    public string Path { get; }

    /// <summary>The last part of the path. A copy's root node gets this name, unless the XML names the root node.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>The size of the root node, if the template's file sets one; otherwise zero.</summary>
    public Vector2 Size => Plan().RootSize;

    public static Template? Load(AssetLibrary library, string path) => Markup.Read(library, FileOf(path)) is { } markup
        ? new Template(path, () => new Drafter(library).FromTemplate(markup, null, out _))
        : null;

    /// <summary>
    /// Lists the paths of all templates in the library, or only of those in a folder such as "hud/navigation". Leaves out the
    /// templates of the library's fallback.
    /// </summary>
    public static IEnumerable<string> List(AssetLibrary library, string folder = "") =>
        library.Source.List($"templates/{folder}".TrimEnd('/')).Where(file => file.EndsWith(".xml"))
            .Select(file => file["templates/".Length..^".xml".Length]);

    /// <summary>
    /// Gets the part of a template from which this node and all its descendants were made. Later changes to these nodes are not
    /// included.
    /// </summary>
    public static Template Of(Node node) => node.Origin is Draft draft
        ? new Template(node.Name, () => draft)
        : throw new ArgumentException($"{node} was not made from a template.", nameof(node));

    /// <summary>
    /// Makes a copy under the parent, or at the top of the active scene. The components of the copy wake, but are not injected.
    /// To inject them too, call <c>Container.Instantiate</c> instead.
    /// </summary>
    public Node Instantiate(Node? parent = null)
    {
        parent ??= Stage.Current.Scenes.Active.Holder;
        var root = Plan().Build(parent.Stage);
        root.MoveUnder(parent);
        return root;
    }

    /// <summary>Makes a copy like <see cref="Instantiate"/>, and returns the copy's first component of that type.</summary>
    public T Instantiate<T>(Node? parent = null) where T : class => ComponentOf<T>(Instantiate(parent));

    public override string ToString() => Path;

    /// <summary>
    /// Frees the parsed template if it has not been used for a long time. It needs many times as much memory as the XML file, and
    /// most templates are for windows that a player seldom opens.
    /// </summary>
    bool IRestingAsset.Rest(double since, double longSince)
    {
        if (blueprint is null || usedAt > longSince)
            return false;
        blueprint = null;
        return true;
    }

    internal static string FileOf(string path) => AssetLibrary.FileOf("templates", path, ".xml");

    internal static Template Inline(AssetLibrary library, Markup holder) =>
        new(holder.Name[(holder.Name.IndexOf('.') + 1)..], () => new Drafter(library).FromTemplate(holder, null, out _));

    internal static Template? LoadScene(AssetLibrary library, string name) =>
        library.Keep(AssetLibrary.FileOf("scenes", name, ".xml"),
        static (library, file) => Markup.Read(library, file) is { } markup
            ? new Template(file, () => new Drafter(library).FromNode(markup with { Name = "Scene" }))
            : null);

    /// <summary>Parses the template in advance, so that the first copy takes less time. Any thread may call this.</summary>
    internal void Prepare() => Plan();

    internal T ComponentOf<T>(Node copy) where T : class
    {
        if (copy.GetInChildren<T>(includeInactive: true) is { } component)
            return component;
        copy.DestroyNow();
        throw new InvalidOperationException($"The template \"{Path}\" has no {typeof(T).Name}.");
    }

    /// <summary>
    /// Makes a copy and moves the children of its root to the top of the scene. Only then do the components wake.
    /// </summary>
    internal void InstantiateInto(Scene scene) => scene.Holder.TakeChildrenOf(Plan().Build(scene.Holder.Stage));

    private Blueprint Plan()
    {
        usedAt = time.FrameStart;
        lock (draft)
        {
            if (blueprint is not null)
                return blueprint;
            if (!isWatched)
                Stage.Current.Get<RestingAssets>().Watch(this);
            isWatched = true;
            var root = draft();
            if (root.Name == "")
                root.Name = Name;
            return blueprint = new Blueprint(root);
        }
    }
}
