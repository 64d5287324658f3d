namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Things that fly on and off a bar, used again and again.</summary>
public sealed class PaybackElementPool(Template tweenElementTemplate, Container container, Node elementContainer)
{
    private readonly Queue<Node> tweenPool = [];
    private readonly List<Node> tweenActives = [];

    /// <summary>Active, and in front of all others.</summary>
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
