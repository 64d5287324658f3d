using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Help;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Defines what the builders' hut shows, and what happens when the player clicks it.</summary>
public sealed class BuildersHutRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        var hut = city.Create.Condition().WithTypes(CityEntityType.WORKER_HUT);
        city.OnEnter(city.Create.NewRuleClass<BuildersHutEnterRules>().WithCondition(hut));
        city.OnClick(city.Create.NewRuleClass<BuildersHutClickRules>().WithCondition(hut));
    }
}

/// <summary>Shows an icon above the hut after a neighbour has helped, or when the player can watch a video for a bonus.</summary>
public sealed class BuildersHutEnterRules : Rule
{
    public BuildersHutEnterRules(IRuleCreator create)
    {
        var everyday = create.Condition().InModes(CityActionState.DEFAULT, CityActionState.AUTO_COLLECT);
        AddRule(create.NewRule<SetNHIconBehavior>()
            .WithCondition(create.Condition().WithGuard<HasEffectGuard>(true, EffectActionName.LIMITED_HELP)));
        AddRule(create.NewRule<SetVideoAdBuildingHighlightBehavior>()
            .WithCondition(everyday.ExceptStates(CONSTRUCTION, UPGRADING)
                .WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.VIDEO_AD)));
    }
}

/// <summary>When the player clicks the hut, shows that the builders offer a bonus for watching a video.</summary>
public sealed class BuildersHutClickRules : Rule
{
    public BuildersHutClickRules(IRuleCreator create) => AddRule(create.NewRule<SelectBuildersHutWithHighlightBehavior>()
        .WithCondition(
            create.Condition().InModes(CityActionState.DEFAULT, CityActionState.AUTO_COLLECT).WithGuard<ConnectedGuard>()
            .WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.VIDEO_AD)));
}
