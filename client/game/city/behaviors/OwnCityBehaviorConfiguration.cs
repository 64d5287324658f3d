using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Rules;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views.Flat;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Adds behaviours to entities in the player's own city. Subclasses are found automatically.</summary>
public abstract class OwnCityRules
{
    public abstract void AddTo(OwnCityBehaviorConfiguration city);
}

/// <summary>The rules for all buildings in the player's own city, including the rules that features add.</summary>
public sealed class OwnCityBehaviorConfiguration(IRuleCreator ruleCreator) : BehaviorRuleConfiguration(ruleCreator)
{
    public static readonly CityActionState[] EverydayModes = [CityActionState.DEFAULT, CityActionState.AUTO_COLLECT];

    private static readonly List<Type> Features = FeatureParts.Find<OwnCityRules>();

    /// <summary>Decides which buildings a click selects. Exclude a type here if its clicks do something else.</summary>
    public IRuleCondition Selects { get; private set; } = null!;

    protected override void Configure()
    {
        Selects = Create.Condition()
            .InModes(CityActionState.DEFAULT).InStates(PRODUCING, IDLE, CONSTRUCTION, UPGRADING)
            .ExceptTypes(CityEntityType.STREET);
        OnEnter(Create.NewRule<ShowFlatEntityBehavior>().WithCondition(Create.Condition()
            .InModes([.. CityDisplayConstants.ValidFlatViewDisplayStates]).ExceptTypes(CityEntityType.STREET)));
        OnClick(Create.NewRule<SelectEntityBehavior>().WithCondition(Selects));
        OnEnter(Create.NewRuleClass<DisconnectionRules>()
            .WithCondition(Create.Condition().ExceptModes(CityActionState.SPELL).WithGuard<ConnectedGuard>(false)));
        OnEnter(DisconnectionRules.Looks(Create)
            .WithCondition(Create.Condition().InModes(CityActionState.SPELL).WithGuard<ConnectedGuard>(false)));
        foreach (var feature in Features)
            ((OwnCityRules)Activator.CreateInstance(feature)!).AddTo(this);
        OnEnter(Create.NewRuleClass<AnimationRules>()
            .WithCondition(Create.Condition().InModes([.. EverydayModes, CityActionState.SPELL])));
    }
}
