namespace Tessary.Client.Core.Libraries.Pools;

/// <summary>
/// Keeps unused objects for reuse. The pool does not track objects in use. If a method cannot do its work, it returns false or
/// null instead of throwing an exception.
/// </summary>
public class ObjectPoolService<T>(ObjectPoolType type) where T : class
{
    private readonly Stack<T> stack = new();
    private int maxElements;

    public int Count => stack.Count;

    public IReadOnlyCollection<T> AllObjects => stack;

    public Func<T> FactoryMethod { get; set; } = Activator.CreateInstance<T>;

    public bool IsDestroyed { get; private set; }

    /// <summary>
    /// Fills an empty pool, and makes a destroyed pool usable again. A pool of fixed size must be destroyed before it can be
    /// filled again.
    /// </summary>
    public bool Initialize(int numElements)
    {
        if (Count > 0 || (type == ObjectPoolType.FixedSize && maxElements != 0))
            return false;
        for (var i = 0; i < numElements; i++)
            stack.Push(FactoryMethod());
        maxElements = numElements;
        IsDestroyed = false;
        return true;
    }

    public T? GetObject()
    {
        if (stack.TryPop(out var idle))
            return idle;
        var makesMore = type == ObjectPoolType.AutoExpand || (type == ObjectPoolType.FixedSize && maxElements > 0);
        return makesMore && !IsDestroyed ? FactoryMethod() : null;
    }

    public bool AddObject(T? poolObject)
    {
        if (poolObject is null || IsDestroyed || (type == ObjectPoolType.FixedSize && Count >= maxElements))
            return false;
        stack.Push(poolObject);
        return true;
    }

    /// <summary>Removes all objects. The pool cannot be used until the next <see cref="Initialize"/>.</summary>
    public virtual void Destroy()
    {
        stack.Clear();
        maxElements = 0;
        IsDestroyed = true;
    }
}
