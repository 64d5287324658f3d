namespace Tessary.Client.Core.Frame.Extensions;

/// <summary>
/// Highest priority first; entries of the same priority in the order they came. An empty queue answers the default.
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
