namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Places its children in a row or a column. A child whose size was set by a template or by code keeps that size. Any other child
/// gets the size that its text, image or layout group asks for, or less if there is too little space. In a row, children without
/// a set height are stretched to the full height. In a column, children without a set width are stretched to the full width. A
/// <see cref="LayoutElement"/> overrides these rules.
/// </summary>
public abstract class LinearLayoutGroup : LayoutGroup
{
    private readonly List<(Node Child, LayoutSize Size)> requests = [];
    private readonly Axis direction;

    private protected LinearLayoutGroup(Axis direction) =>
        (this.direction, ExpandWidth, ExpandHeight) = (direction, direction == Axis.Vertical, direction == Axis.Horizontal);

    /// <summary>The gap between neighbouring children.</summary>
    public float Spacing { get; set => Change(ref field, value); }

    /// <summary>
    /// Whether children without a width of their own grow to fill spare width. By default, true in a column and false in a row.
    /// </summary>
    public bool ExpandWidth { get; set => Change(ref field, value); }

    /// <summary>
    /// Whether children without a height of their own grow to fill spare height. By default, true in a row and false in a column.
    /// </summary>
    public bool ExpandHeight { get; set => Change(ref field, value); }

    /// <summary>Whether the last child comes first.</summary>
    public bool Reverse { get; set => Change(ref field, value); }

    /// <summary>Whether to skip children that ask for no space, so that there is no gap beside them.</summary>
    public bool SkipEmpty { get; set => Change(ref field, value); }

    public override LayoutSize Measure(Axis axis)
    {
        var total = Gather(axis, expanding: false);
        return total with { Min = total.Min + Padding.Along(axis), Preferred = total.Preferred + Padding.Along(axis) };
    }

    protected internal override void Arrange(Axis axis)
    {
        var total = Gather(axis, expanding: true);
        var room = Room(axis);
        var grown = total.Preferred > total.Min ? Math.Clamp((room - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;
        var share = total.Flexible > 0 ? Math.Max(room - total.Preferred, 0) / total.Flexible : 0;
        var start = StartOf(axis, float.Lerp(total.Min, total.Preferred, grown) + share * total.Flexible);
        for (var i = 0; i < requests.Count; i++)
        {
            var (child, wish) = requests[Reverse ? requests.Count - 1 - i : i];
            var size = axis == direction
                ? float.Lerp(wish.Min, wish.Preferred, grown) + share * wish.Flexible
                : Math.Max(wish.Min, wish.Flexible > 0 ? room : Math.Min(room, wish.Preferred));
            Place(child, axis, axis == direction ? start : StartOf(axis, size), size);
            start += size + Spacing;
        }
    }

    private LayoutSize Gather(Axis axis, bool expanding)
    {
        expanding &= axis == Axis.Horizontal ? ExpandWidth : ExpandHeight;
        requests.Clear();
        var total = Vector3.Zero;
        foreach (var child in CollectMembers())
        {
            var wish = Layout.Request(child, axis);
            if (SkipEmpty && wish is { Preferred: <= 0, Flexible: <= 0 })
                continue;
            if (expanding && wish.Flexible <= 0 && !HasFixedSize(child, axis))
                wish = wish with { Flexible = 1 };
            requests.Add((child, wish));
            var values = new Vector3(wish.Min, wish.Preferred, wish.Flexible);
            total = axis == direction ? total + values : Vector3.Max(total, values);
        }

        var gaps = axis == direction ? Spacing * Math.Max(requests.Count - 1, 0) : 0;
        return new LayoutSize(total.X + gaps, total.Y + gaps, total.Z);
    }

    private static bool HasFixedSize(Node child, Axis axis) => child.OwnSize(axis) > 0
        || (child.Get<ContentSizeFitter>() is { Enabled: true } fitter && fitter.Fits(axis))
        || (child.Get<LayoutElement>() is { Enabled: true } element
            && element.Measure(axis) is { Preferred: >= 0 } or { Flexible: 0 });
}
