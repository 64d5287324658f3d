namespace Tessary.Client.Game.City.Behaviors;

/// <summary>What the buildings of the player's own city show, and what tapping them does.</summary>
public sealed class OwnCityBehaviorConfiguration(IRuleCreator ruleCreator) : BehaviorRuleConfiguration(ruleCreator)
{
    protected override void Configure()
    {
    }
}
