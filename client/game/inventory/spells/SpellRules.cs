using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>
/// Marks the buildings on which the selected spell can be cast, and the buildings on which a spell is already active.
/// </summary>
public sealed class SpellRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        var target = city.Create.Condition()
            .InModes(CityActionState.SPELL).ExceptTypes(CityEntityType.STREET).WithGuard<CanCastSpellGuard>();
        city.OnEnter(city.Create.NewRule<SetSpellBubbleBehavior>().WithCondition(target));
        city.OnEnter(city.Create.NewRule<SetSpellEffectBubbleBehavior>().WithCondition(
            city.Create.Condition().ExceptStates(CONSTRUCTION, UPGRADING).WithGuard<HasActiveSpellsGuard>()));
        city.OnClick(city.Create.NewRule<CastSpellBehavior>().WithCondition(target));
    }
}
