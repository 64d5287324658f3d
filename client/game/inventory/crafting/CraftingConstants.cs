using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

public static class CraftingConstants
{
    /// <summary>Shown by themselves, and so left out of overviews.</summary>
    public static readonly ResourceType[] DEFAULT_CRAFT_RESOURCE_TYPES =
        [ResourceType.PREMIUM, ResourceType.SPELL_FRAGMENT, ResourceType.COMBINING_CATALYST_CURRENCY];
}
