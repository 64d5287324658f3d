using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory;

public interface IItemConfigDataProvider
{
    /// <summary>Whatever the case of the id. An unknown one is reported.</summary>
    IItemConfig? GetItemConfig(string itemId);

    /// <summary>What the effect of a resource item pays out at the player's present chapter.</summary>
    ResourceType[] GetItemResourceTypes(IEffectConfig itemEffectConfig);
}
