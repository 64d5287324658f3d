namespace Tessary.Client.Core.Libraries.Pools;

public enum ObjectPoolType
{
    /// <summary>Keeps no more objects than it was initialised with, but makes new ones when it is empty.</summary>
    FixedSize,

    /// <summary>Keeps any number of objects, and returns null when it is empty.</summary>
    Dynamic,

    /// <summary>Keeps any number of objects, and makes new ones when it is empty.</summary>
    AutoExpand,
}
