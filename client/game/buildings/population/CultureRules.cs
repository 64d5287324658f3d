using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Social.Help;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Marks buildings that a neighbour has helped, such as culture buildings and wishing wells.</summary>
public sealed class CultureRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        city.OnEnter(city.Create.NewRuleClass<CultureEnterRules>()
            .WithCondition(city.Create.Condition().WithTypes([.. CULTURE_ENTITIES, CityEntityType.EXPIRING])));
        city.OnEnter(city.Create.NewRuleClass<WishingWellEnterRules>()
            .WithCondition(city.Create.Condition().WithGuard<IsProducingRandomProductGuard>()));
    }
}

/// <summary>
/// Shows an icon on culture buildings while a neighbour's help lasts, and updates the city's culture when the help ends.
/// </summary>
public sealed class CultureEnterRules : Rule
{
    public CultureEnterRules(IRuleCreator create)
    {
        var polished = create.Condition().WithGuard<HasEffectGuard>(true, EffectActionName.TIME_LIMITED_HELP);
        AddRule(create.NewRule<SetNHIconBehavior>().WithCondition(polished));
        AddRule(create.NewRule<UpdateChargedCultureBehavior>().WithCondition(polished));
    }
}

/// <summary>Shows an icon on buildings that make a random product, while a neighbour's help lasts.</summary>
public sealed class WishingWellEnterRules : Rule
{
    public WishingWellEnterRules(IRuleCreator create) => AddRule(create.NewRule<SetNHIconBehavior>()
        .WithCondition(create.Condition().WithGuard<HasEffectGuard>(true, EffectActionName.TIME_LIMITED_HELP)));
}
