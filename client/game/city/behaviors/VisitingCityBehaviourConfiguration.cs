using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Select;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Another player's buildings are busy, and can be looked at.</summary>
public sealed class VisitingCityBehaviourConfiguration(IRuleCreator ruleCreator) : BehaviorRuleConfiguration(ruleCreator)
{
    protected override void Configure()
    {
        OnClick(Create.NewRule<SelectEntityBehavior>().WithCondition(Create.Condition().ExceptTypes(CityEntityType.STREET)));
        OnEnter(Create.NewRule<PlayingAnimationBehavior>());
    }
}
