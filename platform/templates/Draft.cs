namespace Tessary.Platform.Templates;

/// <summary>
/// Describes one node of a template. Includes the settings from its styles, from base templates and from templates that it uses.
/// Later settings override earlier ones.
/// </summary>
internal sealed class Draft(AssetLibrary library)
{
    private string normalizedName = "";

    public AssetLibrary Library => library;

    public string Name
    {
        get;
        set
        {
            field = value;
            normalizedName = Member.Normalize(value);
        }
    } = "";

    /// <summary>
    /// The file that gave the node its name. If several nodes have the same name, a reference prefers a node that was named in
    /// the same file as the reference.
    /// </summary>
    public string NamedIn { get; set; } = "";

    public List<(Type Type, Place Place)> Components { get; } = [];

    public List<Setting> Settings { get; } = [];

    public List<Draft> Children { get; } = [];

    public Draft? Parent { get; private set; }

    /// <summary>The node that receives the children that other files add to this template. Null means this node.</summary>
    public Draft? Slot { get; set; }

    public void Add(Draft child)
    {
        child.Parent = this;
        Children.Add(child);
    }

    /// <summary>
    /// Adds a component, unless the node already has one of this class or of a subclass. A component of a base class is replaced.
    /// So a template can refine the template that it is based on.
    /// </summary>
    public void Add(Type component, Place place)
    {
        if (IndexOf(component) >= 0)
            return;
        var refined = Components.FindIndex(existing => component.IsAssignableTo(existing.Type));
        if (refined >= 0)
            Components[refined] = (component, place);
        else
            Components.Add((component, place));
    }

    public int IndexOf(Type component) => Components.FindIndex(existing => existing.Type.IsAssignableTo(component));

    /// <summary>All descendants, level by level from the top, and finally this node itself.</summary>
    public IEnumerable<Draft> NearestFirst()
    {
        var queue = new Queue<Draft>(Children);
        while (queue.TryDequeue(out var next))
        {
            yield return next;
            foreach (var child in next.Children)
                queue.Enqueue(child);
        }

        yield return this;
    }

    /// <summary>Finds this node or its descendants by name. The path "a/b" finds the nodes named b below those named a.</summary>
    public IEnumerable<Draft> Named(string path) =>
        path.Split('/').Select(Member.Normalize).Aggregate<string, IEnumerable<Draft>>(
        [this], (places, name) =>
            places.SelectMany(place => place.NearestFirst()).Where(draft => draft.normalizedName == name));

    public IEnumerable<Draft> SelfAndAncestors() => Parent?.SelfAndAncestors().Prepend(this) ?? [this];
}
