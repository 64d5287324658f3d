/*
 * Decides whether the spell selected in the action state may be cast on a building.
 * CanCastSpellGuard first refuses unusable input, then lets pet food from the inventory take
 * precedence, and last asks the spell item itself. A teleport has a second way to pass, through a
 * rule condition built from states, types and two further guards.
 */
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Guards;

/// <summary>The city can only have so many of that building.</summary>
public sealed class HasBuildingCapGuard(ICityModelDataProvider city) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && city.HasBuildingCap(entity.CityEntityConfig);
}

/// <summary>The selected spell works on the building. One that takes pet food takes no other spell but the teleport.</summary>
public sealed class CanCastSpellGuard(
    ICityActionStateDataProvider actionState, IInventoryModel inventory, Container container) : IBehaviorGuard
{
    /// <summary>
    /// The false turns HasBuildingCapGuard round: the teleport needs a building for which that
    /// guard refuses.
    /// </summary>
    private readonly IRuleCondition teleportSpellCondition = new RuleCondition(container)
        .ExceptStates(CityEntityState.UPGRADING, CityEntityState.CONSTRUCTION)
        .ExceptTypes(CityEntityType.ANCIENT_WONDER, CityEntityType.EXPIRING, CityEntityType.STREET)
        .WithGuard<CanSellEntityGuard>().WithGuard<HasBuildingCapGuard>(false);

    public bool IsApproving(ICityEntity? entity)
    {
        // A selected spell with an Amount of 0 counts as no spell.
        if (entity is null || actionState.SelectedSpell is not { Amount: > 0 } item || entity.IsInteractionDisabled
            || IsNHSpellAppliedOnBuildingWithoutCulture(entity, item))
            return false;
        var isTeleport = item.Spell.SpellResourceType == ResourceType.TELEPORT_SPELL;
        // The Id comparison lets pet food itself through.
        if (!isTeleport && inventory.GetSpellItem(ResourceType.PET_FOOD) is { } petFood && petFood.Id != item.Id
            && petFood.CanBeCastOnBuilding(entity))
            return false;
        // The extra condition only matters when the item has refused the building.
        return item.CanBeCastOnBuilding(entity)
            || (isTeleport && teleportSpellCondition.IsValid(entity.State, CityActionState.SPELL, entity));
    }

    private static bool IsNHSpellAppliedOnBuildingWithoutCulture(ICityEntity entity, ISpellItem item) =>
        item.Spell.SpellResourceType == ResourceType.SPELL_NEIGHBOURLY_HELP_PRODUCTION_BOOST
        && entity.CityEntityConfig.Provisions.GetResource(ResourceType.CULTURE).Value == 0;
}
