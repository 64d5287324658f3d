namespace Tessary.Platform.Ui.Layouts;

/// <summary>A component that sets the rectangle of its node or of the node's children when the layout is computed.</summary>
public abstract class LayoutController : Component
{
    /// <summary>
    /// Sets sizes and positions along one axis. Called twice: first for the horizontal axis, then for the vertical one. Each
    /// time, parents come before their children.
    /// </summary>
    protected internal abstract void Arrange(Axis axis);

    /// <summary>Sets the field of a property. If the value is new, marks the layout as outdated.</summary>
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
