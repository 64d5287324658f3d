/*
 * Takes all its behaviour from ObjectPool, under a type of its own.
 */
namespace Tessary.Client.Core.Frame.Pools;

public interface IWorldMapObjectPool : IObjectPool;

public sealed class WorldMapObjectPool : ObjectPool, IWorldMapObjectPool;
