namespace Tessary.Client.Core.Frame.Pools;

public sealed class TechTreeObjectPool : ObjectPool, ITechTreeObjectPool;
