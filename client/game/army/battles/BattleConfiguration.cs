/*
 * Holds the latest battle result and binds the signals, commands, models and controllers of
 * battles. Battle commands are routed to methods of BattleController. The result is read through
 * the data provider interface, while the setter is bound for BattleResultModelManipulator only, so
 * changes to the result go through that class.
 */
namespace Tessary.Client.Game.Army.Battles;

public interface IBattleResultModelSetter
{
    void SetBattleResult(ISpireBattleResult? result);
}

public interface IBattleResultModelDataProvider
{
    /// <summary>Null until the server has sent the result of the current battle.</summary>
    ISpireBattleResult? GetBattleResult();
}

public sealed class BattleResultModel : InvalidatableModel, IBattleResultModelDataProvider, IBattleResultModelSetter
{
    private ISpireBattleResult? battleResult;

    public ISpireBattleResult? GetBattleResult() => battleResult;

    public void SetBattleResult(ISpireBattleResult? result) => battleResult = result;

    /// <summary>
    /// Leaves the same state as before the first battle, so readers have to handle null at any
    /// time.
    /// </summary>
    public override void Invalidate() => battleResult = null;
}

public sealed class BattleConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<HealUnitPremiumButtonClickedSignal>();
        Signal<UnitHealedSignal>();
        Signal<UnitNotHealedSignal>();
        Signal<SpireBattleWonSignal>();
        Signal<BattleRetreatedSignal>();
        Signal<UnitsRevivedSignal>();
        Signal<UnitReviveDataReceivedSignal>();
    }

    protected override void BindCommands()
    {
        // The type arguments of a command have to line up with the parameters of its method.
        // ReviveUnitCommand passes three integers (battle, wave, squad), so the compiler would not
        // notice a changed order.
        Command<InstantProvinceBattleCommand>().To((BattleController c) => c.InstantProvinceBattle);
        Command<InstantSpireBattleCommand>().To((BattleController c) => c.InstantSpireBattle);
        Command<InstantSpireNextWaveBattleCommand>().To((BattleController c) => c.InstantSpireNextWaveBattle);
        Command<ReviveUnitCommand>().To((BattleController c) => c.ReviveUnits);
        Command<RetreatBattleCommand>().To((BattleController c) => c.RetreatBattle);
    }

    protected override void BindModels()
    {
        Model<BattleDataFactory>().As<IBattleDataFactory>();
        Model<BattleResultModelManipulator>().As<IBattleResultModelManipulator>();
        Model<BattleResultModel>()
            .As<IBattleResultModelDataProvider>().As<IBattleResultModelSetter>(onlyFor: typeof(BattleResultModelManipulator));
    }

    protected override void BindControllers() => Controller<BattleTrackingController>();
}
