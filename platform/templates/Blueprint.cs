namespace Tessary.Platform.Templates;

/// <summary>
/// A template in a form that can be copied quickly, because all names were looked up and all values parsed in advance.
/// </summary>
internal sealed class Blueprint
{
    private readonly Dictionary<Draft, int> indices = [];
    private readonly List<(Draft Draft, int Parent, NodeValues Values)> nodes = [];
    private readonly List<Assignment> assignments = [];

    public Blueprint(Draft root)
    {
        Number(root, -1);
        foreach (var (draft, _, values) in nodes)
            Plan(draft, values);
    }

    public Vector2 RootSize => nodes[0].Values.Size;

    /// <summary>Makes a copy outside any scene, and sets all its values. The components of the copy have not woken yet.</summary>
    public Node Build(Stage stage)
    {
        var copy = new TemplateCopy(nodes.Count);
        for (var i = 0; i < nodes.Count; i++)
        {
            var (draft, parent, values) = nodes[i];
            var node = copy.Nodes[i] = new Node(stage, draft.Name) { Origin = draft };
            if (parent >= 0)
                copy.Nodes[parent].Adopt(node);
            values.Apply(node);
            foreach (var (type, place) in draft.Components)
                node.Add(Construct(type, place));
        }

        foreach (var (node, component, member, value, place) in assignments)
        {
            try
            {
                member.Set(copy.Component(node, component), value(copy));
            }
            catch (Exception exception)
            {
                place.Report($"{member.Name}: {exception.GetBaseException().Message}");
            }
        }

        return copy.Nodes[0];
    }

    private static Component Construct(Type type, Place place)
    {
        try
        {
            return (Component)Activator.CreateInstance(type, nonPublic: true)!;
        }
        catch (Exception exception)
        {
            place.Report($"{type.Name} cannot be constructed: {exception.GetBaseException().Message}");
            return new BrokenTemplate();
        }
    }

    private static (int Component, Member Member) FindMember(Draft draft, Setting setting)
    {
        var owner = setting.Owner;
        var name = setting.MemberName;
        for (var index = 0; index < draft.Components.Count; index++)
        {
            var type = draft.Components[index].Type;
            if ((owner is null || Member.IsNamed(type, owner)) && Member.Find(type, name) is { } member)
                return (index, member);
        }

        var owners = owner
            ?? string.Join(" or ", draft.Components.Select(component => component.Type.Name).Prepend("Node"));
        throw new FormatException($"{owners} has no such public or [Wired] member");
    }

    private void Number(Draft draft, int parent)
    {
        var index = indices[draft] = nodes.Count;
        nodes.Add((draft, parent, new NodeValues()));
        foreach (var child in draft.Children)
            Number(child, index);
    }

    private void Plan(Draft draft, NodeValues values)
    {
        var given = new OrderedDictionary<(int Component, Member Member), Setting>();
        foreach (var setting in draft.Settings)
        {
            try
            {
                if (NodeValues.Takes(setting))
                    values.Read(setting.Name, StyleSheet.Of(draft.Library).Resolve(setting.Text));
                else
                    given[FindMember(draft, setting)] = setting;
            }
            catch (Exception exception)
            {
                setting.Report(exception);
            }
        }

        for (var index = 0; index < draft.Components.Count; index++)
        {
            var (type, place) = draft.Components[index];
            foreach (var member in Member.Wired(type))
            {
                if (!given.ContainsKey((index, member)))
                    Wire(draft, index, member, place);
            }
        }

        foreach (var ((component, member), setting) in given)
        {
            try
            {
                var reader = new ValueReader(draft.Library, new References(draft, setting.Place.File, indices));
                assignments.Add(new(indices[draft], component, member, reader.Read(member.Type, setting), setting.Place));
            }
            catch (Exception exception)
            {
                setting.Report(exception);
            }
        }
    }

    private void Wire(Draft draft, int component, Member member, Place place)
    {
        var itemType = ValueReader.ItemType(member.Type);
        var isReference = References.CanFind(itemType ?? member.Type);
        if (isReference && new References(draft, place.File, indices).FindByMemberName(member) is { } value)
            assignments.Add(new(indices[draft], component, member, value, place));
        else if (itemType is null && (isReference || ValueReader.IsAsset(member.Type)) && !member.IsNullable)
            place.Report(
                $"{draft.Components[component].Type.Name}.{member.Name} finds no {member.Type.Name}: name a node so, or set it");
    }

    private readonly record struct Assignment(int Node, int Component, Member Member, ValueMaker Value, Place Place);
}
