/*
 * Ties the video bonus to two rules that share their guards: the building must be connected and
 * the VIDEO_AD feature unlocked. One rule sets the highlight on the building, the other handles
 * the tap on it.
 */
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Guards;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.Model.Features;
using static Tessary.Client.Game.City.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>The builders offer a bonus for watching a video.</summary>
public sealed class BuildersHutEnterRules : Rule
{
    /// <summary>
    /// The highlight is also withheld during construction and upgrades, a limit that the click rule
    /// doesn't set.
    /// </summary>
    public BuildersHutEnterRules(IRuleCreator create) => AddRule(create.NewRule<SetVideoAdBuildingHighlightBehavior>()
        .WithCondition(create.Condition().ExceptStates(CONSTRUCTION, UPGRADING)
            .WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.VIDEO_AD)));
}

/// <inheritdoc cref="BuildersHutEnterRules"/>
public sealed class BuildersHutClickRules : Rule
{
    public BuildersHutClickRules(IRuleCreator create) => AddRule(create.NewRule<SelectBuildersHutWithHighlightBehavior>()
        .WithCondition(create.Condition().WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.VIDEO_AD)));
}
