/*
 * Approves a building for which the spells model reports active spells; null is refused
 * beforehand.
 */
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class HasActiveSpellsGuard(ISpellsModelDataProvider spells) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && spells.HasActiveSpells(entity);
}
