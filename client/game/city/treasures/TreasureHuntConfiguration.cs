namespace Tessary.Client.Game.City.Treasures;

public sealed class TreasureHuntConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<TreasureSpawnedSignal>().FiredBy<TreasureHuntModel>();

    protected override void BindCommands()
    {
        Command<OpenTreasureCommand>().To((TreasureHuntController c) => c.OpenTreasure);
        Command<GetCurrencyEventTreasureChestsCommand>().To((TreasureHuntController c) => c.GetCurrencyEventTreasures);
    }

    protected override void BindModels()
    {
        Model<TreasureHuntModel>().As<ITreasureHuntDataProvider>()
            .As<ITreasureHuntModelSetter>(onlyFor: typeof(TreasureHuntController));
        Model<TreasureHuntAssetProvider>().As<ITreasureHuntAssetProvider>();
    }

    protected override void BindControllers() => Controller<TreasureHuntController>();
}
