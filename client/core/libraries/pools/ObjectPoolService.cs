namespace Tessary.Client.Core.Libraries.Pools;

/// <summary>
/// Keeps idle objects for reuse, and hands out the last returned one first. Objects in use are not tracked. Methods return false
/// or null, and do not throw, when the pool cannot do what is asked.
/// </summary>
public class ObjectPoolService<T>(ObjectPoolType type) where T : class
{
    private readonly Stack<T> stack = new();
    private int maxElements;

    public int Count => stack.Count;

    public IReadOnlyCollection<T> AllObjects => stack;

    public Func<T> FactoryMethod { get; set; } = Activator.CreateInstance<T>;

    public bool IsDestroyed { get; private set; }

    /// <summary>Fills an empty pool, and revives a destroyed one. A fixed size can be given only once.</summary>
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

    /// <summary>Lets go of the idle objects and refuses everything until the next <see cref="Initialize"/>.</summary>
    public virtual void Destroy()
    {
        stack.Clear();
        maxElements = 0;
        IsDestroyed = true;
    }
}
