using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>
/// Checks whether the selected spell can be cast on a building. Buildings that are pets accept only pet food and the teleport
/// spell.
/// </summary>
public sealed class CanCastSpellGuard(
    ICityActionStateDataProvider actionState, IInventoryModel inventory, Container container) : IBehaviorGuard
{
    private readonly IRuleCondition teleportSpellCondition = new RuleCondition(container)
        .ExceptStates(CityEntityState.UPGRADING, CityEntityState.CONSTRUCTION)
        .ExceptTypes(CityEntityType.ANCIENT_WONDER, CityEntityType.EXPIRING, CityEntityType.STREET)
        .WithGuard<CanSellEntityGuard>().WithGuard<HasBuildingCapGuard>(false);

    public bool IsApproving(ICityEntity? entity)
    {
        if (entity is null || actionState.SelectedSpell is not { Amount: > 0 } item || entity.IsInteractionDisabled
            || IsNHSpellAppliedOnBuildingWithoutCulture(entity, item))
            return false;
        var isTeleport = item.Spell.SpellResourceType == ResourceType.TELEPORT_SPELL;
        if (!isTeleport && inventory.GetSpellItem(ResourceType.PET_FOOD) is { } petFood && petFood.Id != item.Id
            && petFood.CanBeCastOnBuilding(entity))
            return false;
        return item.CanBeCastOnBuilding(entity)
            || (isTeleport && teleportSpellCondition.IsValid(entity.State, CityActionState.SPELL, entity));
    }

    private static bool IsNHSpellAppliedOnBuildingWithoutCulture(ICityEntity entity, ISpellItem item) =>
        item.Spell.SpellResourceType == ResourceType.SPELL_NEIGHBOURLY_HELP_PRODUCTION_BOOST
        && entity.CityEntityConfig.Provisions.GetResource(ResourceType.CULTURE).Value == 0;
}

public sealed class HasActiveSpellsGuard(ISpellsModelDataProvider spells) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && spells.HasActiveSpells(entity);
}
