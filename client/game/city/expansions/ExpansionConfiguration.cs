/*
 * Wires up the land offers: ExpansionModel fires the change signal and is bound to separate
 * interfaces for reading and writing, while the buy command goes to
 * CityMapController.BuyExpansion.
 */
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.City.Expansions;

public sealed class ExpansionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<ExpansionSignals.ExpansionChangedSignal>().FiredBy<ExpansionModel>();

    protected override void BindCommands() => Command<BuyExpansionCommand>().To((CityMapController c) => c.BuyExpansion);

    protected override void BindModels() =>
        Model<ExpansionModel>().As<IExpansionModelDataProvider>().As<IExpansionModelSetters>();
}
