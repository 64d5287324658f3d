/*
 * Adds no members to IObjectPool; the separate type tells this pool from others.
 */
namespace Tessary.Client.Core.Frame.Pools;

public interface IWorldMapObjectPool : IObjectPool;
