using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Lets the player pick one of several rewards.</summary>
public interface IRewardSelectionKitItem : IInventoryItem
{
    IRewardSelectionKitConfig ItemConfig { get; }

    int ChapterIndex { get; }
}
