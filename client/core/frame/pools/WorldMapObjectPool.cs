namespace Tessary.Client.Core.Frame.Pools;

public sealed class WorldMapObjectPool : ObjectPool, IWorldMapObjectPool;
