namespace Tessary.Platform.Ui.Layouts;

/// <summary>Places the active children of its node, and asks for the room they need.</summary>
public abstract class LayoutGroup : LayoutController, ILayoutElement
{
    private readonly List<Node> members = [];

    public Edges Padding { get; set => Change(ref field, value); }

    /// <summary>Where the children gather when room is left over.</summary>
    public Alignment Alignment { get; set => Change(ref field, value); }

    public abstract LayoutSize Measure(Axis axis);

    /// <summary>The children that take part; the list is filled anew by each call.</summary>
    protected List<Node> CollectMembers()
    {
        members.Clear();
        for (var i = 0; i < Node.Children.Count; i++)
        {
            if (Node.Children[i] is { ActiveSelf: true } child && !Layout.IsIgnored(child))
                members.Add(child);
        }

        return members;
    }

    /// <summary>The room inside the padding.</summary>
    protected float Room(Axis axis) => Node.Size.Along(axis) - Padding.Along(axis);

    /// <summary>How far from the left or upper edge something of that size begins, by padding and alignment.</summary>
    protected float StartOf(Axis axis, float size) =>
        (axis == Axis.Horizontal ? Padding.Left : Padding.Top) + (Room(axis) - size) * Alignment.FromTopLeft().Along(axis);

    /// <summary>Gives a child its size along the axis, and its distance from the left or upper edge.</summary>
    protected static void Place(Node child, Axis axis, float start, float size) => child.PlaceByLayout(axis, start, size);

    protected override void OnChildrenChanged() => Layout.MarkDirty(Node);
}
