using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Core.Content.Sprites;

public interface IItemSpriteResolver
{
    Sprite? GetInstantItemIcon(IInstantItem item);

    /// <summary>After a report, the question mark for an item without a picture; likewise the small one.</summary>
    Sprite? GetBigSpriteForItemConfig(IItemConfig? config);

    Sprite? GetSmallSpriteForItemConfig(IItemConfig? config);
}
