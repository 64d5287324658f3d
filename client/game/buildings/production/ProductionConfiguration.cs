/*
 * Binds the signals, commands, data providers and controllers of building production. Each command
 * leads to one method of `CityProductionController`, so the product cards can start a production
 * by executing a command without knowing the controller. Classes that only need production data
 * get it through the provider interfaces.
 */
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Production;

public sealed class ProductionConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ProductionQueueUpdatedSignal>();
        // Names the controller as the source of this signal, while the queue signal above is bound
        // without one.
        Signal<CityPickedUpResponseSignal>().FiredBy<CityProductionController>();
    }

    protected override void BindCommands()
    {
        Command<CityProductionStartProductionCommand>().To((CityProductionController c) => c.StartProduction);
        Command<CityProductionStartUnifiedProductionCommand>().To((CityProductionController c) => c.StartUnifiedProduction);
        Command<CityProductionStartProductionPremiumCommand>().To((CityProductionController c) => c.StartProductionPremium);
        Command<CityFinishProductionCommand>().To((CityProductionController c) => c.InstantFinishProduction);
        // Handled by the general controller like the other commands, not by
        // `CityProductionQueuesController`.
        Command<GetProductionQueueCommand>().To((CityProductionController c) => c.GetProductionQueue);
        Command<CityProductionPickupCommand>().To((CityProductionController c) => c.Pickup);
        Command<CityProductionFinishPickupCommand>().To((CityProductionController c) => c.FinishPickup);
        Command<CityProductionCancelProductionCommand>().To((CityProductionController c) => c.CancelProduction);
        Command<CityProductionDiscardProductionCommand>().To((CityProductionController c) => c.DiscardProduction);
    }

    protected override void BindModels()
    {
        // Product cards take their displayed amounts from this provider.
        Model<ProductionDataProvider>().As<IProductionDataProvider>();
        Model<CityEntityProductionDataProvider>().As<ICityEntityProductionDataProvider>();
        Model<CityProductionPickupDataProvider>().As<ICityProductionPickupDataProvider>();
    }

    protected override void BindControllers()
    {
        Controller<CityProductionQueuesController>();
        Controller<CityProductionController>();
    }
}
