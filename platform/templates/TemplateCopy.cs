namespace Tessary.Platform.Templates;

/// <summary>
/// The nodes of one copy of a template while the copy is being made. They have the same order as in the <see cref="Blueprint"/>.
/// </summary>
internal sealed class TemplateCopy(int nodes)
{
    public Node[] Nodes { get; } = new Node[nodes];

    /// <summary>
    /// Gets a component by its index in the template. The index stays right even if a property setter adds a component to the
    /// node, because new components come last.
    /// </summary>
    public Component Component(int node, int index) => Nodes[node].Components[index];
}
