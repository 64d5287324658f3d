/*
 * Gives the world map its own injectable pool type, with behaviour inherited from ObjectPool.
 */
using Tessary.Client.Core.Frame.Pools;

namespace Tessary.Client.Game.WorldMap.Map;

public interface IWorldMapObjectPool : IObjectPool;

public sealed class WorldMapObjectPool : ObjectPool, IWorldMapObjectPool;
