namespace Tessary.Client.Core.Frame.Pools;

/// <summary>Copies of a few templates for reuse. The key of a copy is its template's name.</summary>
public interface IObjectPool
{
    /// <summary>
    /// An inactive copy without a parent, for the caller to place and activate; null, with a report, for a foreign key.
    /// </summary>
    Node? GetObjectForType(string slotKey);

    /// <summary>Takes a copy back. Only its activity, scale, rotation and parent are reset.</summary>
    void PoolObject(Node? obj, string key);

    /// <summary>Destroys the idle copies. The next request fills the pool anew.</summary>
    void ClearPool();
}
