using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Rules;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Shows the plots of land for sale while the player is choosing new land or moving buildings.</summary>
public sealed class ExpansionRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        var plot = city.Create.Condition()
            .InModes(CityActionState.EXPANSION, CityActionState.MOVE_ENTITY).WithTypes(CityEntityTypeSets.EXPANSIONS);
        city.OnEnter(city.Create.NewRule<ShowEntityBehavior>().WithCondition(plot));
        city.OnClick(city.Create.NewRule<SelectEntityBehavior>().WithCondition(plot));
    }
}
