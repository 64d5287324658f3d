using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Guards;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>What neighbours have polished counts for more, as long as it shines.</summary>
public sealed class CultureEnterRules : Rule
{
    public CultureEnterRules(IRuleCreator create)
    {
        var polished = create.Condition().WithGuard<HasEffectGuard>(true, EffectActionName.TIME_LIMITED_HELP);
        AddRule(create.NewRule<SetNHIconBehavior>().WithCondition(polished));
        AddRule(create.NewRule<UpdateChargedCultureBehavior>().WithCondition(polished));
    }
}

/// <summary>A well that grants wishes only shows that it was polished.</summary>
public sealed class WishingWellEnterRules : Rule
{
    public WishingWellEnterRules(IRuleCreator create) => AddRule(create.NewRule<SetNHIconBehavior>()
        .WithCondition(create.Condition().WithGuard<HasEffectGuard>(true, EffectActionName.TIME_LIMITED_HELP)));
}
