namespace Tessary.Platform.Templates;

/// <summary>The nodes and components of one copy while it is being made, in the order of its blueprint.</summary>
internal sealed class TemplateCopy(int nodes)
{
    public Node[] Nodes { get; } = new Node[nodes];

    /// <summary>Counted from the first component, so that it is not disturbed by one that a setter adds.</summary>
    public Component Component(int node, int index) => Nodes[node].Components[index];
}
