namespace Tessary.Platform.Templates;

/// <summary>Finds the nodes, components and methods that one component of a template refers to.</summary>
internal sealed class References(Draft owner, string file, IReadOnlyDictionary<Draft, int> indices)
{
    public static bool CanFind(Type type) => type.IsAssignableTo(typeof(SceneObject)) || type.IsAssignableTo(typeof(Delegate))
        || (type.IsInterface && ValueReader.ItemType(type) is null && type.GenericTypeArguments.Length < 2);

    /// <summary>
    /// Finds what a name refers to. "." is the component's own node. Any other name is looked for below that node, then below
    /// each of its ancestors in turn.
    /// </summary>
    public ValueMaker Find(Type type, string name)
    {
        if (type.IsAssignableTo(typeof(Delegate)))
            return FindMethod(type, name);
        var candidates = name == "." ? [owner] : Scopes().SelectMany(scope => Named(scope, name));
        return First(type, candidates) ?? throw new FormatException($"there is no node of that name{Holding(type)}");
    }

    /// <summary>
    /// Finds a value for a component's member that is marked with <see cref="WiredAttribute"/>, but not set by the template. The
    /// value is the node with the member's name, or a component on that node. A list gets the fitting children of that node. If
    /// no component fits and the member must not be null, the component's own node is searched too.
    /// </summary>
    public ValueMaker? FindByMemberName(Member member)
    {
        var named = Named(owner, member.Name);
        if (ValueReader.ItemType(member.Type) is not { } item)
            return First(member.Type, named)
            ?? (member.Type == typeof(Node) || member.IsNullable ? null : First(member.Type, [owner]));
        return named.FirstOrDefault() is { } holder
            ? ValueReader.ListOf(member.Type, [.. holder.Children.Select(child => First(item, [child])).OfType<ValueMaker>()])
            : null;
    }

    private static string Holding(Type type) => type == typeof(Node) ? "" : $" with a {type.Name}";

    private IEnumerable<Draft> Scopes() => owner.SelfAndAncestors().Where(indices.ContainsKey);

    private IEnumerable<Draft> Named(Draft scope, string name) => scope.Named(name).OrderBy(draft => draft.NamedIn != file);

    private ValueMaker? First(Type type, IEnumerable<Draft> candidates)
    {
        if (candidates.FirstOrDefault(draft => type == typeof(Node) || draft.IndexOf(type) >= 0) is not { } found)
            return null;
        var node = indices[found];
        var component = found.IndexOf(type);
        return type == typeof(Node) ? copy => copy!.Nodes[node] : copy => copy!.Component(node, component);
    }

    // Finds "Method" on the component's own node or the nearest ancestor, and "node.Method" on the node with that name.
    private ValueMaker FindMethod(Type delegateType, string name)
    {
        var dot = name.LastIndexOf('.');
        var parameters = delegateType.GetMethod("Invoke")!.GetParameters().Length;
        foreach (var draft in dot < 0 ? Scopes() : Scopes().SelectMany(scope => Named(scope, name[..dot])))
        {
            foreach (var (component, (type, _)) in draft.Components.Index())
            {
                if (Calls.Find(type, name[(dot + 1)..], parameters) is not { } method)
                    continue;
                var node = indices[draft];
                return copy => method.CreateDelegate(delegateType, copy!.Component(node, component));
            }
        }

        throw new FormatException($"no component has a [Callable] method of that name with {parameters} parameters");
    }
}
