using Tessary.Client.Core.Libraries.Pools;

namespace Tessary.Client.Core.Frame.Pools;

/// <summary>A pool of nodes. When the pool is destroyed, the unused nodes are destroyed too.</summary>
public sealed class SceneNodePool : ObjectPoolService<Node>
{
    public SceneNodePool(ObjectPoolType type) : base(type) => FactoryMethod = () => new Node();

    public override void Destroy()
    {
        foreach (var node in AllObjects)
            node.Destroy();
        base.Destroy();
    }
}
