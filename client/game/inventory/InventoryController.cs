/*
 * Turns the use of items and spells into server requests, and writes the item lists that the
 * server sends into the inventory model. A list that arrives before the start-up has been
 * processed is held back; afterwards each list is corrected for unsent disenchantments, split by
 * the factory into kinds and stored kind by kind. Placing a building and teleporting one change
 * the city before the server answers, so those requests carry callbacks that undo the change when
 * it is refused.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Inventory;

/// <summary>
/// Receives the inventory from the server, and sends requests to use items. The inventory changes only when the server has
/// answered.
/// </summary>
public sealed class InventoryController(
    IInventoryModelSetter model, InventoryItemFactory factory, ICityEntitiesModelSetters city, IOwnPlayerModelDataProvider player,
    IUnsentDisenchantments unsentDisenchantments, CityStartupProcessedSignal startupProcessed) : QuorController
{
    /// <summary>
    /// Decides whether a new list is used at once or held back. Invalidate resets it, so lists then
    /// wait for the next start-up signal.
    /// </summary>
    private bool hasReceivedStartup;
    /// <summary>
    /// Holds only the latest early list, because a later one replaces it. Null means that nothing
    /// is waiting.
    /// </summary>
    private List<InventoryItemVO>? waitingItems;

    public void LoadInventory() => MessageBus.SendBackendMessage(new RequestInventoryServiceGetItems());

    /// <summary>
    /// The building appears at once, but interaction with it stays disabled while the answer is
    /// pending. The inventory is requested in the same batch, so the item's new amount comes from
    /// the server and is not worked out here.
    /// </summary>
    public void PlaceCityEntityItem(ICityEntityItem item, GridPosition position)
    {
        var entity = city.CreateNewEntity(item.CityEntityConfig, position);
        city.SetEntityInteractionDisabled(entity, true);
        SendForVerdict(
            [new RequestInventoryServicePlaceBuilding(item.Id, position.X, position.Y), new RequestInventoryServiceGetItems()],
            isGranted =>
            {
                // Only an entity that still counts as new is taken away again.
                if (!isGranted && entity.IsNewEntity)
                    city.RemoveCityEntity(entity);
            });
    }

    public void UseInstantItem(IInstantItem item) => MessageBus.SendBackendMessage(new RequestInventoryServiceUseItem(item.Id));

    public void UseInstantItemWithTarget(IInstantItem item, ICityEntity entity)
    {
        var target = new BuildingTargetVO { entityId = entity.Id, ownerId = player.Id };
        MessageBus.SendBackendMessage(new RequestInventoryServiceUseItemOn(item.Id, target));
    }

    /// <summary>
    /// Only a teleport changes the city here: the building goes first, comes back through
    /// AddCityEntity on a refusal, and is handed by id to TakeBackRemoval if the request is lost.
    /// Resources are requested along with the cast because spells are counted as resources.
    /// </summary>
    public void CastSpellOnBuilding(ISpell spell, ICityEntity entity)
    {
        var isTeleport = spell.SpellResourceType == ResourceType.TELEPORT_SPELL;
        if (isTeleport)
            city.RemoveCityEntity(entity);
        SendForVerdict(
            [
                new RequestSpellServiceCastSpellOnBuilding(spell.SpellResourceType.GetName(), entity.Id),
                new RequestCityResourcesServiceGetResources(),
            ],
            isGranted =>
            {
                if (isTeleport && !isGranted)
                    city.AddCityEntity(entity);
            },
            onLost: () => city.TakeBackRemoval(entity.Id));
    }

    public void CastSpell(ISpell spell) => MessageBus.SendBackendMessage(
        new RequestSpellServiceCastSpell(spell.Id), new RequestCityResourcesServiceGetResources());

    protected override void SubscribeToBus()
    {
        Subscribe(startupProcessed, OnStartupProcessed);
        Subscribe<ResponseInventoryServiceUpdateItems>(reply => HandleNewInventoryItems(reply.ResponseData));
        Subscribe<ResponseInventoryServicePlaceBuilding>(reply => city.UpdateCityEntity(reply.ResponseData, true));
    }

    protected override void Invalidate()
    {
        hasReceivedStartup = false;
        waitingItems = null;
    }

    private void OnStartupProcessed()
    {
        hasReceivedStartup = true;
        // With nothing waiting, the model stays untouched. An empty waiting list still causes a
        // refresh, which empties the kinds.
        if (waitingItems is { } items)
            RefreshInventory(items);
        waitingItems = null;
    }

    // Items wait for the end of the start-up. Some items are buildings, whose configurations are known only then.
    private void HandleNewInventoryItems(List<InventoryItemVO>? items)
    {
        if (hasReceivedStartup)
            RefreshInventory(items ?? []);
        else
            waitingItems = items;
    }

    /// <summary>
    /// The correction has to come first, since all the factory methods read the same list. Each of
    /// the nine setters fires the update signal, so a listener called after the first one still
    /// sees old items of the later kinds. Spells are missing here because they are made from
    /// resources, not from these records.
    /// </summary>
    private void RefreshInventory(List<InventoryItemVO> items)
    {
        items = unsentDisenchantments.Correct(items);
        model.SetTimeReductionItems(factory.CreateTimeReductionItems(items));
        model.SetResourceItems(factory.CreateResourceItems(items));
        model.SetCityEntityItems(factory.CreateCityEntityItems(items));
        model.SetExpansionItems(factory.CreateExpansionItems(items));
        model.SetKnowledgePointItems(factory.CreateKpItems(items));
        model.SetEvolveItems(factory.CreateEvolveItems(items));
        model.SetUnitItems(factory.CreateUnitItems(items));
        model.SetRewardSelectionKitItems(factory.CreateRewardSelectionKitItemsKitItems(items));
        model.SetUnitHealingItems(factory.CreateUnitHealingItems(items));
    }
}
