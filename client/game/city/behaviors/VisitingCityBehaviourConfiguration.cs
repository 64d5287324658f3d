using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Select;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>In another player's city, all buildings are animated, and a tap selects them.</summary>
public sealed class VisitingCityBehaviourConfiguration(IRuleCreator ruleCreator) : BehaviorRuleConfiguration(ruleCreator)
{
    protected override void Configure()
    {
        OnClick(Create.NewRule<SelectEntityBehavior>().WithCondition(Create.Condition().ExceptTypes(CityEntityType.STREET)));
        OnEnter(Create.NewRule<PlayingAnimationBehavior>());
    }
}
