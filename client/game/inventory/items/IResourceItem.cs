using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Fills a share of the storage.</summary>
public interface IResourceItem : IInstantItem
{
    /// <inheritdoc cref="IResourceItemConfig.ResourceTypes"/>
    ResourceType[] ResourceTypes { get; }

    float Factor { get; }
}
