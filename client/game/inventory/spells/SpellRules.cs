using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>Which buildings a spell can be cast on, and which are under one.</summary>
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
