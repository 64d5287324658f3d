namespace Tessary.Platform.Ui.Layouts;

/// <summary>Places the active children of its node, and asks for the space that the children need.</summary>
public abstract class LayoutGroup : LayoutController, ILayoutElement
{
    private readonly List<Node> members = [];

    public Edges Padding { get; set => Change(ref field, value); }

    /// <summary>Where the children are placed if there is more space than they need.</summary>
    public Alignment Alignment { get; set => Change(ref field, value); }

    public abstract LayoutSize Measure(Axis axis);

    /// <summary>Returns the children that the group places. Each call clears and fills the same list.</summary>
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

    /// <summary>The node's size along the axis, without the padding.</summary>
    protected float Room(Axis axis) => Node.Size.Along(axis) - Padding.Along(axis);

    /// <summary>
    /// Returns the distance from the left or upper edge at which content of the given size begins. The distance depends on the
    /// padding and the alignment.
    /// </summary>
    protected float StartOf(Axis axis, float size) =>
        (axis == Axis.Horizontal ? Padding.Left : Padding.Top) + (Room(axis) - size) * Alignment.FromTopLeft().Along(axis);

    /// <summary>Sets a child's size along the axis, and its distance from the left or upper edge.</summary>
    protected static void Place(Node child, Axis axis, float start, float size) => child.PlaceByLayout(axis, start, size);

    protected override void OnChildrenChanged() => Layout.MarkDirty(Node);
}
