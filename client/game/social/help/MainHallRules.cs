using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Lets the player collect the coins that neighbours have left in the main hall.</summary>
public sealed class MainHallRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        var hall = city.Create.Condition().WithTypes(CityEntityType.TOWN_HALL);
        city.OnEnter(city.Create.NewRuleClass<MainhallEnterRules>().WithCondition(hall));
        city.OnClick(city.Create.NewRuleClass<MainhallClickRules>().WithCondition(hall));
        city.Selects.ExceptTypes(CityEntityType.TOWN_HALL);
    }
}

/// <summary>Shows an icon above the main hall while it holds coins from neighbours.</summary>
public sealed class MainhallEnterRules : Rule
{
    public MainhallEnterRules(IRuleCreator create) => AddRule(create.NewRule<SetMainHallPickupEffectIconBehavior>()
        .WithCondition(create.Condition().InModes(CityActionState.DEFAULT, CityActionState.AUTO_COLLECT)
            .WithGuard<HasEffectGuard>(true, EffectActionName.UNLIMITED_HELP)));
}

/// <summary>A click on the main hall collects the coins from neighbours, or selects the hall if there are none.</summary>
public sealed class MainhallClickRules : Rule
{
    public MainhallClickRules(IRuleCreator create)
    {
        AddRule(create.NewRule<SelectMainHallIfStorageIsFullAndHasNHBehaviour>()
            .WithCondition(create.Condition().InModes(CityActionState.DEFAULT)));
        AddRule(create.NewRule<PickupTownhallRewardBehavior>().WithCondition(
            create.Condition().InModes(CityActionState.DEFAULT, CityActionState.AUTO_COLLECT)
                .WithGuard<HasEffectGuard>(true, EffectActionName.UNLIMITED_HELP)));
        AddRule(create.NewRule<SelectEntityBehavior>().WithCondition(
            create.Condition().InModes(CityActionState.DEFAULT)
                .WithGuard<HasEffectGuard>(false, EffectActionName.UNLIMITED_HELP)));
    }
}
