namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A progress bar that looks like a queue of guests. With each step, the first guest leaves the queue.</summary>
public sealed class AnimatedQueueProgressBar : CurrencyEventProgressBar
{
    [Wired] private readonly Node queueContainer = null!;
    [Wired] private readonly TheaterEventProgressBarFixedPositions? queuePositions;
    [Wired] private readonly Template queuePositionTemplate = null!;
    [Wired] private readonly AnimatedQueueProgressElementContainer progressElements = null!;

    private Node[] positionElements = [];

    public override int MaxProgress => positionElements.Length;

    public override void Setup(int elementCount, int reachedElementCount, int collectedGrandPrizeCount)
    {
        progressElements.Clear();
        queueContainer.RemoveAllChildren();
        if (queuePositions is null)
            return;
        positionElements = new Node[elementCount];
        for (var i = 0; i < elementCount; i++)
        {
            positionElements[i] = queuePositionTemplate.Instantiate(queueContainer);

            // Elements without a position of their own share the last position.
            positionElements[i].AnchoredPosition = queuePositions.Nodes[Math.Min(i, queuePositions.Nodes.Length - 1)]
                .AnchoredPosition;
        }

        progressElements.SetPositionElements(positionElements);
        base.Setup(elementCount, reachedElementCount, collectedGrandPrizeCount);
    }
}
