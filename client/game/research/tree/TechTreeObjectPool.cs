/*
 * Gives the tech tree an object pool type of its own.
 */
using Tessary.Client.Core.Frame.Pools;

namespace Tessary.Client.Game.Research.Tree;

public interface ITechTreeObjectPool : IObjectPool;

public sealed class TechTreeObjectPool : ObjectPool, ITechTreeObjectPool;
