using Tessary.Client.Core.Libraries.Pools;

namespace Tessary.Client.Core.Frame.Pools;

/// <summary>A pool of one kind of node, which destroys its idle nodes with itself.</summary>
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
