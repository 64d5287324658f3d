namespace Tessary.Platform.Templates;

/// <summary>The nodes and components of one copy while it is being made, in the order of its blueprint.</summary>
internal sealed class TemplateCopy(int nodes)
{
    public Node[] Nodes { get; } = new Node[nodes];

    /// <summary>
    /// Gets a component by its index in the template. The index stays right even if a property setter adds a component to the
    /// node, because new components come last.
    /// </summary>
    public Component Component(int node, int index) => Nodes[node].Components[index];
}
