/*
 * Looks up item configurations by id and works out which resource types an item's effect gives.
 * The second answer can depend on the player's current guest race, so it should be asked for anew
 * and not stored. Failed lookups are reported here, and callers get null or an empty array.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Inventory;

public static class InventoryConstants
{
    public const string INSTANT_ITEM_RESOURCES_ACTION = "instant_resources",
        INSTANT_GUEST_RACE_ACTION = "instant_guest_race_resources";
}

public interface IItemConfigDataProvider
{
    /// <summary>
    /// Finds an item's configuration. The id may be in upper or lower case. An unknown id is reported as an error.
    /// </summary>
    IItemConfig? GetItemConfig(string itemId);

    /// <summary>The types of resources that an item with this effect gives in the player's current chapter.</summary>
    ResourceType[] GetItemResourceTypes(IEffectConfig itemEffectConfig);
}

public sealed class ItemConfigDataProvider(
    IItemConfigModel model, IOwnPlayerModelDataProvider player, IResourceModelDataProvider resources) : IItemConfigDataProvider
{
    /// <summary>
    /// The model is asked only for upper-case ids, so its keys must be in upper case. The invariant
    /// conversion keeps the result independent of the device's language. Callers have to handle
    /// null.
    /// </summary>
    public IItemConfig? GetItemConfig(string itemId)
    {
        var id = itemId.ToUpperInvariant();
        var config = model.GetItemConfig(id);
        if (config is null)
            ErrorTracking.RecordException("ItemConfigNotFound", $"Could not find item config for id: {id}");
        return config;
    }

    /// <summary>
    /// An effect with the plain resource action gives one type at most, taken from its first
    /// target. A guest race effect gives the whole resource set of the player's guest race. If a
    /// condition fails, the case falls through to the empty array.
    /// </summary>
    public ResourceType[] GetItemResourceTypes(IEffectConfig itemEffectConfig)
    {
        ResourceType[] types = itemEffectConfig.Action switch
        {
            InventoryConstants.INSTANT_ITEM_RESOURCES_ACTION
                when ResourceType.GetExistingResourceType(itemEffectConfig.Targets.FirstOrDefault()) is { } type => [type],
            InventoryConstants.INSTANT_GUEST_RACE_ACTION
                when player.TechnologySection?.GuestRace is { } race && race != Race.None =>
                resources.GetResourceSet(ResourceSetId.GetResourceSetIdForString(race.GetRaceId())),
            _ => [],
        };
        // An empty result is normal for the guest race effect, since the player may have no guest
        // race at the moment. This test uses the effect's name, while the cases above use its
        // action.
        if (types.Length == 0 && itemEffectConfig.EffectName != EffectActionName.INSTANT_GUEST_RACE_RESOURCES)
        {
            ErrorTracking.RecordException(
                "InvalidResourceItemTypes",
                $"No resources for the item effect {itemEffectConfig.Id} ({itemEffectConfig.Action})");
        }

        return types;
    }
}
