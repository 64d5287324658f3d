namespace Tessary.Client.Core.Frame.Extensions;

/// <summary>
/// A queue that returns the item with the highest priority first. Items of equal priority are returned in the order in which they
/// were added. An empty queue returns the default value.
/// </summary>
public sealed class PriorityQueue<T>
{
    private readonly PriorityQueue<T, (long Rank, long Arrival)> content = new();
    private long arrivals;

    public int Count => content.Count;

    public void Enqueue(T item, int priority) => content.Enqueue(item, (-(long)priority, arrivals++));

    public T? Dequeue() => content.TryDequeue(out var item, out _) ? item : default;

    public T? Peek() => content.TryPeek(out var item, out _) ? item : default;

    public void Clear() => content.Clear();

    public bool Contains(Predicate<T> isValidItem) => content.UnorderedItems.Any(entry => isValidItem(entry.Element));
}
