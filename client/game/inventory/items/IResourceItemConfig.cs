using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Fills a share of the storage.</summary>
public interface IResourceItemConfig : IItemConfig
{
    /// <summary>Follows the player's progress; empty while the item pays out nothing yet.</summary>
    ResourceType[] ResourceTypes { get; }

    float Factor { get; }

    string ImageName { get; }
}
