namespace Tessary.Client.Core.Frame.Pools;

/// <summary>One kind of node that an <see cref="ObjectPool"/> keeps.</summary>
public sealed class PoolObject
{
    public Template Template { get; set; } = null!;

    /// <summary>How many copies are made when the pool is first used.</summary>
    public int AmountToBuffer { get; set; }

    public bool ShouldInject { get; set; }
}
