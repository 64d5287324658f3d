namespace Tessary.Platform.Ui.Layouts;

/// <summary>A component that sets the rectangle of its node or of the node's children whenever layout runs.</summary>
public abstract class LayoutController : Component
{
    /// <summary>Does its work along one axis: first for all widths, then for all heights, parents before children.</summary>
    protected internal abstract void Arrange(Axis axis);

    /// <summary>Sets a property's field and has the layout done again if that changed it.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsActiveAndEnabled)
            Layout.MarkDirty(Node);
    }

    protected override void OnEnable() => Layout.MarkDirty(Node);

    protected override void OnDisable() => Layout.MarkDirty(Node);
}
