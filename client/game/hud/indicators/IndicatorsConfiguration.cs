/*
 * Binds the indicator model, its signal, the controller and the clear commands, and defines the
 * detector that turns an id into the number on a badge.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Indicators;

public interface IIndicatorDetector
{
    /// <summary>Returns the number that a badge shows.</summary>
    int Detect(IndicatorId id);
}

public sealed class IndicatorDetector(IIndicatorsModelGetters indicators, IResourceModel resources) : IIndicatorDetector
{
    public int Detect(IndicatorId id)
    {
        // A resource set that exists decides alone: counts of 2 and 3 for its resources give 5,
        // and a sum of 0 is returned without trying the group.
        if (ResourceSetId.GetResourceSetIdForString(id.Name) is { } set && resources.HasResourceSet(set))
            return resources.GetResourceSet(set).Sum(type => indicators.GetIndicatorValue(new IndicatorId(type.GetName())));
        return indicators.GetGroupTotalValue(id) is not 0 and var total ? total : indicators.GetIndicatorValue(id);
    }
}

public sealed class IndicatorsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<IndicatorsModelUpdatedSignal>().FiredBy<IndicatorsModel>();

    protected override void BindCommands()
    {
        Command<ClearIndicatorCommand>().To((IndicatorController c) => c.ClearIndicator);
        Command<ClearIndicatorGroupCommand>().To((IndicatorController c) => c.ClearIndicatorGroup);
    }

    protected override void BindModels()
    {
        // Only the controller gets the setter, so other classes can read the counts but not
        // replace them.
        Model<IndicatorsModel>().As<IIndicatorsModelGetters>().As<IIndicatorsModelSetters>(onlyFor: typeof(IndicatorController));
        Model<IndicatorDetector>().As<IIndicatorDetector>();
    }

    protected override void BindControllers() => Controller<IndicatorController>();
}
