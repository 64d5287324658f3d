/*
 * Moves static data components into the game models that use them. Each handler names its
 * component type as the type argument of StaticDataHandler and does its work in Handle, writing to
 * a model received through the constructor. Some pass on the component or one of its lists, others
 * first build config objects from it, and two deliberately do nothing. The handlers hold no data
 * of their own and do not call one another, so none of them relies on another having run.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Hud.Help;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class CauldronBasicValuesStaticDataHandler(ICauldronBasicValuesConfigManipulator model)
    : StaticDataHandler<CauldronBasicValuesComponentVO>
{
    protected override void Handle(CauldronBasicValuesComponentVO component) => model.SetCauldronBasicValues(component);
}

public sealed class CheckpointRewardsStaticDataHandler(ITournamentCheckpointsManipulator model)
    : StaticDataHandler<CheckpointRewardsComponentVO>
{
    /// <summary>
    /// The model gets just the checkpoint list, not the component around it.
    /// </summary>
    protected override void Handle(CheckpointRewardsComponentVO component) => model.SetCheckpointVos(component.checkpoints);
}

public sealed class ChestConditionsStaticDataHandler(IChestConditionFactory factory, IChestConditionsModelDataManipulator model)
    : StaticDataHandler<ChestConditionsComponentVO>
{
    /// <summary>
    /// The factory runs once per condition, in list order. A null list becomes an empty one, so
    /// SetConditions is still called and never receives null from here.
    /// </summary>
    protected override void Handle(ChestConditionsComponentVO component) =>
        model.SetConditions(component.conditions?.ConvertAll(factory.CreateFromVO) ?? []);
}

public sealed class ChestCostsStaticDataHandler(IChestsCostModelSetter model) : StaticDataHandler<ChestCostsComponentVO>
{
    protected override void Handle(ChestCostsComponentVO component)
    {
        // A null list counts as empty, in which case the model is not called at all. Otherwise
        // there is one call per row, so three rows give three separate configs in row order.
        foreach (var row in component.chestCosts ?? [])
            model.AddChestCostConfig(new ChestCostConfig(row));
    }
}

public sealed class ChestsStaticDataHandler(IChestsDataManipulator model) : StaticDataHandler<ChestsComponentVO>
{
    protected override void Handle(ChestsComponentVO component)
    {
        // Rows are converted once, so both calls below work with the same ChestConfig objects. A
        // null list gives an empty list, and both calls still take place.
        var chests = component.chests?.ConvertAll(row => new ChestConfig(row)) ?? [];
        // The full list goes in here, iterable chests included.
        model.AddChestConfigs(chests);
        // FindAll builds a second list without removing anything from the first. Of five chests
        // with two iterable ones, the model gets five in the call above and those two again here.
        model.AddIterableChestConfigs(chests.FindAll(chest => chest.IsIterable));
    }
}

public sealed class CurrencyEventsStaticDataHandler(ICurrencyEventConfigModelSetter model)
    : StaticDataHandler<CurrencyEventsComponentVO>
{
    /// <summary>
    /// One component describes one currency event, so the config wraps the component itself and not
    /// a list inside it.
    /// </summary>
    protected override void Handle(CurrencyEventsComponentVO component) => model.AddConfig(new CurrencyEventConfig(component));
}

public sealed class EventIntroStaticDataHandler(IEventIntroModelSetter model) : StaticDataHandler<EventIntroComponentVO>
{
    /// <summary>
    /// Wraps the whole component in a single intro entry, so each handled component leads to one
    /// AddIntroData call.
    /// </summary>
    protected override void Handle(EventIntroComponentVO component) => model.AddIntroData(new EventIntroData(component));
}

public sealed class HelpDataStaticDataHandler(IHelpScreenStaticDataSetter model) : StaticDataHandler<HelpDataComponentVO>
{
    protected override void Handle(HelpDataComponentVO component) => model.AddHelpData(component);
}

public sealed class MergeCellOrderStaticDataHandler(ICellOrderConfigManipulator model)
    : StaticDataHandler<MergeCellOrderComponentVO>
{
    protected override void Handle(MergeCellOrderComponentVO component) => model.SetConfig(component);
}

public sealed class MergeChainsStaticDataHandler(IChainsConfigManipulator model) : StaticDataHandler<MergeChainsComponentVO>
{
    /// <summary>
    /// All chains of the component go over in one call, in contrast to the handlers here that add
    /// entries row by row.
    /// </summary>
    protected override void Handle(MergeChainsComponentVO component) => model.SetConfigs(component.chains);
}

public sealed class MergeablesStaticDataHandler(IMergeablesConfigDataManipulator model)
    : StaticDataHandler<MergeablesComponentVO>
{
    protected override void Handle(MergeablesComponentVO component) => model.AddConfig(component);
}

public sealed class QuestMilestoneStaticDataHandler(IQuestMilestoneGroupFactory factory, IQuestMilestoneSetter model)
    : StaticDataHandler<QuestMilestoneComponentVO>
{
    protected override void Handle(QuestMilestoneComponentVO component)
    {
        // The factory may return null, and the pattern then skips the add, so the model never
        // receives a null group from here.
        if (factory.CreateFromVo(component) is { } group)
            model.AddQuestMilestoneGroup(group);
    }
}

public sealed class SpireItemStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireItemComponentVO>
{
    /// <summary>
    /// Argument order matters: the subtype comes first, then the item id.
    /// </summary>
    protected override void Handle(SpireItemComponentVO component) => model.AddSpireItem(component.subtype, component.itemId);
}

public sealed class SpireLevelsStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireLevelsComponentVO>
{
    protected override void Handle(SpireLevelsComponentVO component) => model.AddMapLevels(component.levels);
}

public sealed class SpireMapPointStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireMapComponentVO>
{
    /// <summary>
    /// AddMapPoint is called once per point, in list order. With a null list the whole call is
    /// skipped.
    /// </summary>
    protected override void Handle(SpireMapComponentVO component) => component.points?.ForEach(model.AddMapPoint);
}

/// <summary>The client has no use for the component; this keeps it from being warned of.</summary>
public sealed class SpireMysteryChestsStaticDataHandler : StaticDataHandler<SpireMysteryChestsComponentVO>
{
    protected override void Handle(SpireMysteryChestsComponentVO component)
    {
    }
}

/// <summary>The client has no use for the component; this keeps it from being warned of.</summary>
public sealed class SpireWaypointsStaticDataHandler : StaticDataHandler<SpireWaypointsComponentVO>
{
    protected override void Handle(SpireWaypointsComponentVO component)
    {
    }
}

public sealed class TileEventToolStaticDataHandler(ITileEventToolConfigManipulator model)
    : StaticDataHandler<TileEventToolsComponentVO>
{
    /// <summary>
    /// Hands over the tool list as it is, in one call.
    /// </summary>
    protected override void Handle(TileEventToolsComponentVO component) => model.SetToolConfigs(component.tools);
}

public sealed class WaypointPositionsStaticDataHandler(IFellowshipAdventureWaypointConfigManipulator model)
    : StaticDataHandler<WaypointPositionsComponentVO>
{
    /// <summary>
    /// Only the positions are passed on, as one list in one call.
    /// </summary>
    protected override void Handle(WaypointPositionsComponentVO component) => model.SetConfigs(component.positions);
}
