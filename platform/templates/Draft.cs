namespace Tessary.Platform.Templates;

/// <summary>
/// One node of a template, with its bases, sub-templates and styles worked in. Later settings beat earlier ones.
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

    /// <summary>The file that gave the node its name; wiring prefers nodes named in the component's own file.</summary>
    public string NamedIn { get; set; } = "";

    public List<(Type Type, Place Place)> Components { get; } = [];

    public List<Setting> Settings { get; } = [];

    public List<Draft> Children { get; } = [];

    public Draft? Parent { get; private set; }

    /// <summary>Where children go that a user of this template adds; the node itself unless the template names another.</summary>
    public Draft? Slot { get; set; }

    public void Add(Draft child)
    {
        child.Parent = this;
        Children.Add(child);
    }

    /// <summary>
    /// Adds a component. Of a class and its subclass only the subclass stays, so a template can refine its base.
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

    /// <summary>Everything below, nearest first, and then the node itself.</summary>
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

    /// <summary>The nodes of that name here or below; in "a/b", b is looked for below a.</summary>
    public IEnumerable<Draft> Named(string path) =>
        path.Split('/').Select(Member.Normalize).Aggregate<string, IEnumerable<Draft>>(
        [this], (places, name) =>
            places.SelectMany(place => place.NearestFirst()).Where(draft => draft.normalizedName == name));

    public IEnumerable<Draft> SelfAndAncestors() => Parent?.SelfAndAncestors().Prepend(this) ?? [this];
}
