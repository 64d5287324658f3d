/*
 * Registers the classes that receive, store and apply temporary building changes.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class ValueManipulationConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<ValueManipulationEntriesUpdatedSignal>().FiredBy<ValueManipulationModel>();

    protected override void BindModels()
    {
        // The model is bound to both interfaces because the getter has to return what the
        // controller stored through the setter.
        Model<ValueManipulationModel>().As<IValueManipulationGetter>().As<IValueManipulationSetter>();
        Model<ValueManipulationDataProvider>().As<IValueManipulationDataProvider>();
        Model<ValueManipulationActionFactory>().As<IValueManipulationActionFactory>();
        Model<ValueManipulationPropertyFactory>().As<IValueManipulationPropertyFactory>();
    }

    protected override void BindControllers() => Controller<ValueManipulationController>();
}
