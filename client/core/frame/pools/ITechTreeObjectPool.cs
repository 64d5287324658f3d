/*
 * Adds no members to IObjectPool, but gives this pool a type of its own to ask for.
 */
namespace Tessary.Client.Core.Frame.Pools;

public interface ITechTreeObjectPool : IObjectPool;
