namespace Tessary.Client.Core.Frame.Pools;

/// <summary>One kind of node that an <see cref="ObjectPool"/> keeps.</summary>
public sealed class PoolObject
{
    public Template Template { get; set; } = null!;

    /// <summary>How many copies are made when the pool is first used.</summary>
    public int AmountToBuffer { get; set; }

    public bool ShouldInject { get; set; }
}

/// <summary>Keeps copies of templates for reuse. The key of a copy is its template's name.</summary>
public interface IObjectPool
{
    /// <summary>
    /// Gets an inactive copy without a parent, for the caller to place and activate. If the pool has no template with this key,
    /// the error is reported and the result is null.
    /// </summary>
    Node? GetObjectForType(string slotKey);

    /// <summary>Returns a copy to the pool. Deactivates the copy, and resets only its scale, rotation and parent.</summary>
    void PoolObject(Node? obj, string key);

    /// <summary>Destroys all copies that are not in use. The next request creates new ones.</summary>
    void ClearPool();
}

/// <summary>Creates several copies of each template in advance.</summary>
public class ObjectPool : Component, IObjectPool
{
    private readonly Dictionary<string, PoolSlot> slots = [];
    private Container container = null!;

    public List<PoolObject> PoolObjects { get; set; } = [];

    /// <summary>When a template has fewer idle copies than this, the pool makes this number of new ones.</summary>
    public int BufferThreshold { get; set; } = 10;

    public virtual Node? GetObjectForType(string slotKey)
    {
        if (slots.Count == 0)
            SetUp();
        if (!slots.TryGetValue(slotKey, out var slot))
        {
            ErrorTracking.RecordException("TemplateNotFoundInPool", $"Could not find {slotKey} in pool");
            return null;
        }

        // Idle copies belong to a scene, and are destroyed when that scene is unloaded.
        slot.Idle.RemoveAll(static copy => copy.IsDestroyed);
        var threshold = Math.Max(BufferThreshold, 1);
        if (slot.Idle.Count < threshold)
            Fill(slot, threshold);
        var top = slot.Idle[^1];
        slot.Idle.RemoveLast();
        return top;
    }

    public virtual void PoolObject(Node? obj, string key)
    {
        if (!obj.IsAlive())
            return;
        if (slots.TryGetValue(key, out var slot))
        {
            slot.Take(obj);
            return;
        }

        ErrorTracking.RecordException(
            "WrongSceneNodeToPool",
            $"You are trying to pool an object with the key: {key} but this pool does not support this key.");
    }

    public virtual void ClearPool()
    {
        foreach (var copy in slots.Values.SelectMany(slot => slot.Idle))
            copy.Destroy();
        slots.Clear();
    }

    protected virtual IEnumerable<PoolObject> GetPoolObjects() => PoolObjects;

    [Inject]
    private void Initialize(Container diContainer) => container = diContainer;

    private void SetUp()
    {
        foreach (var entry in GetPoolObjects())
            slots[entry.Template.Name] = new PoolSlot(entry);
        foreach (var slot in slots.Values)
            Fill(slot, slot.Entry.AmountToBuffer);
    }

    private void Fill(PoolSlot slot, int count)
    {
        var template = slot.Entry.Template;
        for (var i = 0; i < count; i++)
        {
            var copy = slot.Entry.ShouldInject ? container.Instantiate(template) : template.Instantiate();
            copy.Name = template.Name;
            (slot.Scale, slot.Rotation) = (copy.LocalScale, copy.LocalRotation);
            slot.Take(copy);
        }
    }

    private sealed class PoolSlot(PoolObject entry)
    {
        public PoolObject Entry => entry;

        public List<Node> Idle { get; } = [];

        public Vector2 Scale { get; set; } = Vector2.One;

        public float Rotation { get; set; }

        public void Take(Node copy)
        {
            copy.SetActive(false);
            (copy.LocalScale, copy.LocalRotation) = (Scale, Rotation);
            copy.SetParent(null);
            Idle.Add(copy);
        }
    }
}
