/*
 * Registers what the city needs to react to input: one interaction class for each mode of the map,
 * the creator of behaviour rules, and the named conditions for tabs. BindModels calls
 * BindInteractions first and then binds the helpers.
 */
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Interactions.Placing;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City;

/// <summary>Binds the modes of the city map, which handle taps and drags, and the rules for the behaviour of buildings.</summary>
public sealed class CityInteractionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CancelCityModeSignal>();

    protected override void BindModels()
    {
        BindInteractions();
        Model<CollectionNotices>().AsSelf();
        // Each BehaviorRuleConfiguration takes this in its constructor and offers it as Create,
        // for building its rules.
        Model<RuleCreator>().As<IRuleCreator>();
        Model<CityEntityTabDataProvider>().As<ITabDataProvider>();
    }

    protected override void BindControllers() => Controller<CityBottomViewController>();

    private void BindInteractions()
    {
        // The modes are bound under their own classes and not under a shared interface, so code
        // that wants one must name it. A new mode needs its own line here.
        Model<CityMapInteractionDefault>().AsSelf();
        Model<CityMapInteractionPlaceStreet>().AsSelf();
        Model<CityMapInteractionPlaceStreetFromInventory>().AsSelf();
        Model<CityMapInteractionSellMode>().AsSelf();
        Model<CityMapInteractionMove>().AsSelf();
        Model<CityMapInteractionCreateEntity>().AsSelf();
        Model<CityMapInteractionPlaceItem>().AsSelf();
        Model<CityMapInteractionUpgradeAndMove>().AsSelf();
        Model<CityMapInteractionAutoCollect>().AsSelf();
        Model<CityMapInteractionVisit>().AsSelf();
        Model<CityMapInteractionExpansion>().AsSelf();
        Model<CityMapInteractionCastSpell>().AsSelf();
        Model<CityMapHiddenInteraction>().AsSelf();
    }
}
