namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A pool of nodes, such as flags or lanterns, that fly onto a progress bar or away from it.</summary>
public sealed class PaybackElementPool(Template tweenElementTemplate, Container container, Node elementContainer)
{
    private readonly Queue<Node> tweenPool = [];
    private readonly List<Node> tweenActives = [];

    /// <summary>Returns an unused node, activated and in front of all other nodes.</summary>
    public Node GetPooledElement()
    {
        var node = tweenPool.TryDequeue(out var idle) && idle.IsAlive() ? idle : CreateElement();
        node.SetActive(true);
        node.SiblingIndex = elementContainer.Children.Count - 1;
        tweenActives.Add(node);
        return node;
    }

    public Node CreateElement() => container.Instantiate(tweenElementTemplate, elementContainer);

    public void ReturnToPool(Node node)
    {
        if (!tweenActives.Remove(node))
            return;
        node.SetActive(false);
        tweenPool.Enqueue(node);
    }

    public void ReturnAllToPool()
    {
        foreach (var node in tweenActives.ToArray())
            ReturnToPool(node);
    }
}
