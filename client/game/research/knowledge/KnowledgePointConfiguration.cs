/*
 * Binds the signals, commands, models and controllers for knowledge points.
 * KnowledgePointController keeps the timer and the cap up to date, while
 * KnowledgePointPurchaseController carries out the commands and maintains the packages. Setters
 * are bound only for the controller that owns the data.
 */
namespace Tessary.Client.Game.Research.Knowledge;

public sealed class KnowledgePointConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<DoubleKnowledgePointsCastedSignal>().FiredBy<KnowledgePointController>();
        Signal<KnowledgePointProductsChangedSignal>().FiredBy<KnowledgePointProductModel>();
    }

    protected override void BindCommands()
    {
        Command<PurchaseKpProductCommand>().To((KnowledgePointPurchaseController c) => c.BuyKPProduct);
        Command<PurchaseInstantKPForAWCommand>().To((KnowledgePointPurchaseController c) => c.BuyInstantKPForAW);
    }

    protected override void BindModels()
    {
        // Only the data provider reads this model directly. Other classes use
        // IKnowledgePointDataProvider, which offers the same methods and adds the stock and the
        // boost.
        Model<KnowledgePointModel>()
            .As<IKnowledgePointModel>(onlyFor: typeof(KnowledgePointDataProvider))
            .As<IKnowledgePointModelSetters>(onlyFor: typeof(KnowledgePointController));
        Model<KnowledgePointDataProvider>().As<IKnowledgePointDataProvider>();
        Model<KnowledgePointProductModel>()
            .As<IKnowledgePointProductModelDataProvider>()
            .As<IKnowledgePointProductModelSetters>(onlyFor: typeof(KnowledgePointPurchaseController));
    }

    protected override void BindControllers()
    {
        Controller<KnowledgePointController>();
        Controller<KnowledgePointPurchaseController>();
    }
}
