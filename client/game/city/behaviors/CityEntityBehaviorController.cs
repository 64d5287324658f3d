using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors;

public sealed class CityEntityBehaviorController
{
    public CityEntityBehaviorController(CityEntityView view, Container container) { }
    public void SetConfiguration(IBehaviorRuleConfiguration value) { }
    public void UpdateEnterBehaviors(CityActionState mode) { }
    public void UpdateSelectBehavior() { }
    public void DisableBehaviours() { }
    public void EnableBehaviors() { }
    public void Destroy() { }
}
