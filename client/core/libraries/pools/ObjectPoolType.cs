namespace Tessary.Client.Core.Libraries.Pools;

public enum ObjectPoolType
{
    /// <summary>
    /// The pool stores at most as many unused objects as it was initialised with. An empty pool makes new objects.
    /// </summary>
    FixedSize,

    /// <summary>The pool stores any number of unused objects. An empty pool returns null.</summary>
    Dynamic,

    /// <summary>The pool stores any number of unused objects. An empty pool makes new objects.</summary>
    AutoExpand,
}
