/*
 * Takes all its behaviour from ObjectPool and only adds a distinct type.
 */
namespace Tessary.Client.Core.Frame.Pools;

public interface ITechTreeObjectPool : IObjectPool;

public sealed class TechTreeObjectPool : ObjectPool, ITechTreeObjectPool;
