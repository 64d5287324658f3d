namespace Tessary.Platform.Drawing;

/// <summary>
/// A component with a place in the drawing order. Components in a higher sorting layer are drawn on top. Within a layer, a higher
/// sorting order is on top, then a smaller <see cref="Node.Depth"/>, then the component that was enabled later. A subclass that
/// overrides <c>OnEnable</c>, <c>OnDisable</c> or <c>OnParentChanged</c> must call the base method.
/// </summary>
public abstract class SortedComponent : Component
{
    private DrawOrder? drawOrder;

    private protected SortedComponent()
    {
    }

    /// <summary>One of <see cref="Renderer.SortingLayers"/>; any other name counts as "Default".</summary>
    public string SortingLayer
    {
        get;
        set => (field, LayerRank) = (value, null);
    } = "Default";

    /// <summary>Within a sorting layer, components with a higher number are drawn on top.</summary>
    public int SortingOrder { get; set; }

    internal int? LayerRank { get; set; }

    internal (int Layer, int Order, float Nearness, long Age) SortKey { get; set; }

    internal int Slot { get; set; }

    internal abstract void Render(Painter painter, Camera? camera);

    /// <summary>
    /// Moves this component to the <see cref="DrawOrder"/> to which the component belongs now. Each <see cref="SortingGroup"/>
    /// has a draw order of its own.
    /// </summary>
    internal void Refile()
    {
        var next = IsActiveAndEnabled ? FindOrder() : null;
        if (next == drawOrder)
            return;
        drawOrder?.Remove(this);
        (drawOrder = next)?.Add(this);
    }

    private protected virtual DrawOrder? FindOrder()
    {
        for (var node = Node; node is not null; node = node.Parent)
        {
            if (node.Get<SortingGroup>() is { IsActiveAndEnabled: true } group && group != this)
                return group.Members;
        }

        return Stage.Get<Renderer>().World;
    }

    protected override void OnEnable() => Refile();

    protected override void OnDisable() => Refile();

    protected override void OnParentChanged() => Refile();
}
