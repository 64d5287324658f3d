namespace Tessary.Platform.Scenes;

/// <summary>
/// An element of a scene's tree, with a position, a rectangle and components. An inactive node and everything below it are not
/// updated, laid out or drawn, get no touches and run no routines. Injection and signals still reach them.
/// </summary>
public sealed partial class Node : SceneObject
{
    private static readonly List<Node> NoChildren = [];

    // The parent node. The top nodes of a scene also have one: the scene's holder, a hidden node that only keeps the top nodes.
    private Node? above;
    private List<Node> children = NoChildren;
    private Scene? heldScene;
    private bool activeSelf = true, ending;

    /// <summary>Makes an active node under the parent, or at the top of the active scene.</summary>
    public Node(string name = "", Node? parent = null) : this(parent?.Stage ?? Stage.Current, name) =>
        MoveUnder(parent ?? Stage.Scenes.Active.Holder);

    /// <summary>Makes a node outside any scene. Its components do not wake until the node joins a scene.</summary>
    internal Node(Stage stage, string name)
    {
        Stage = stage;
        Name = name;
    }

    public string Name { get; set; }

    public string? Tag { get; set; }

    /// <summary>The render layer, from 0 to 31. Each camera can choose which layers it shows.</summary>
    public int Layer { get; set; }

    /// <summary>The parent node. Null if this node is at the top of its scene.</summary>
    public Node? Parent => above?.heldScene is null ? above : null;

    /// <summary>The children in drawing order. The list is live: copy it before adding or removing children in a loop.</summary>
    public IReadOnlyList<Node> Children => children;

    /// <summary>The scene that the node belongs to. Null once the node is destroyed.</summary>
    public Scene? Scene => heldScene ?? above?.Scene;

    /// <summary>Whether this node itself is switched on, regardless of its ancestors.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>Whether this node and all its ancestors are switched on.</summary>
    public bool IsActiveInHierarchy { get; private set; }

    /// <summary>The position among the parent's children. Values out of range mean first or last.</summary>
    public int SiblingIndex
    {
        get => above?.children.IndexOf(this) ?? 0;
        set
        {
            if (above is null)
                return;
            above.children.Remove(this);
            above.children.Insert(Math.Clamp(value, 0, above.children.Count), this);
            above.ChildrenChanged();
        }
    }

    internal bool IsBeingDestroyed => ending || above?.IsBeingDestroyed == true;

    /// <summary>The part of a template from which this node was made, or null.</summary>
    internal object? Origin { get; set; }

    /// <summary>
    /// Switches the node on or off. The hooks of its components, such as <c>OnEnable</c>, run before this method returns.
    /// </summary>
    public void SetActive(bool active)
    {
        if (activeSelf == active || ending)
            return;
        activeSelf = active;
        RefreshActive();
        above?.ChildrenChanged();
    }

    /// <summary>Makes this node the last child of the parent. With null, the node moves to the top of its scene.</summary>
    /// <param name="parent">The new parent.</param>
    /// <param name="keepWorldPlace">
    /// Whether the position, rotation, scale and size in the world stay the same. Otherwise, the local values do.
    /// </param>
    public void SetParent(Node? parent, bool keepWorldPlace = false)
    {
        if (ending)
            return;
        if (parent is not null && parent.IsInside(this))
            throw new InvalidOperationException($"{this} cannot become a child of {parent}, which is inside it.");
        var position = Position;
        var rotation = Rotation;
        var scale = WorldScale;
        var size = Size;
        MoveUnder(parent ?? Scene!.Holder);
        if (!keepWorldPlace || ending)
            return;
        SetSize(size);
        var parentScale = above!.WorldScale;
        if (parentScale.X != 0 && parentScale.Y != 0)
            LocalScale = scale / parentScale;
        Rotation = rotation;
        Position = position;
    }

    /// <summary>Moves the node to the top of the persistent scene, which stays when other scenes are loaded.</summary>
    public void KeepAcrossScenes() => SetParent(Stage.Scenes.Persistent.Holder, keepWorldPlace: true);

    /// <summary>Whether this node is the other node or one of its descendants.</summary>
    public bool IsInside(Node other) => this == other || (above?.IsInside(other) ?? false);

    /// <summary>Finds a child by name, or a grandchild by a path such as "a/b". Also finds inactive nodes.</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            node = node?.children.Find(child => child.Name == name);
        return node;
    }

    /// <summary>This node and all its descendants, including inactive ones. Parents come before their children.</summary>
    public IEnumerable<Node> SelfAndDescendants() => children.SelectMany(child => child.SelfAndDescendants()).Prepend(this);

    /// <summary>Destroys the node, its components and all its descendants.</summary>
    public override void DestroyNow()
    {
        if (ending)
            return;
        ending = true;
        RefreshActive();
        while (Array.Find(components, component => !component.IsEnding) is { } component)
            component.DestroyNow();
        while (children.Find(child => !child.ending) is { } child)
            child.DestroyNow();
        IsDestroyed = true;
        Detach();
    }

    /// <summary>The path from the top of the scene.</summary>
    public override string ToString() => Parent is { } parent ? $"{parent}/{Name}" : Name;

    internal static Node HolderOf(Scene scene, Stage stage) =>
        new(stage, scene.Name) { heldScene = scene, IsActiveInHierarchy = true };

    /// <summary>Adds a child at the end. The child's components do not wake yet.</summary>
    internal void Adopt(Node child)
    {
        if (children == NoChildren)
            children = [];
        children.Add(child);
        child.above = this;
        child.InvalidateWorld();
        child.UpdateRectangle();
    }

    /// <summary>Takes over all children of a node that is not in a scene, and then wakes their components.</summary>
    internal void TakeChildrenOf(Node built)
    {
        built.children.ForEach(Adopt);
        foreach (var child in built.children)
            child.RefreshActive();
        ChildrenChanged();
    }

    internal void MoveUnder(Node parent)
    {
        if (parent.IsDestroyed)
        {
            DestroyNow();
            return;
        }

        var wasActive = IsActiveInHierarchy;
        Detach();
        parent.Adopt(this);
        RefreshActive();
        if (wasActive)
            NotifyDownwards(Hook.ParentChanged);
        parent.ChildrenChanged();
    }

    private void Detach()
    {
        if (above is not { } old)
            return;
        old.children.RemoveAt(old.children.LastIndexOf(this));
        above = null;
        old.ChildrenChanged();
    }

    private void ChildrenChanged() => Notify(Hook.ChildrenChanged);

    // All flags are set before any hook runs, so that a hook sees the whole tree in its new state.
    private void RefreshActive()
    {
        if (!UpdateActiveFlags())
            return;
        var pending = Stage.Hooks.PendingRefresh;
        var first = pending.Count;
        CollectComponents(pending, includeInactive: true);
        var end = pending.Count;
        for (var i = first; i < end; i++)
            pending[i].Refresh();
        pending.RemoveRange(first, pending.Count - first);
    }

    private bool UpdateActiveFlags()
    {
        var active = activeSelf && !ending && above is { IsActiveInHierarchy: true };
        if (active == IsActiveInHierarchy)
            return false;
        IsActiveInHierarchy = active;
        foreach (var child in children)
            child.UpdateActiveFlags();
        return true;
    }

    private void NotifyDownwards(Hook hook)
    {
        Notify(hook);
        for (var i = 0; i < children.Count; i++)
            children[i].NotifyDownwards(hook);
    }
}
