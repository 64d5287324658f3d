/*
 * Wires up the negotiation: which class fires each signal, which method runs each command, and
 * which interfaces each model is reached through. Commands go to DiplomacyController, which talks
 * to the server and writes the replies into DiplomacyModel; that model then fires the signals to
 * which the windows react.
 */
using Tessary.Client.Game.Army.Battles;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<DiplomacyDataChangedSignal>().FiredBy<DiplomacyModel>();
        Signal<DiplomacyWonSignal>().FiredBy<DiplomacyModel>();
        Signal<SelectedDiplomacyOptionSignal>().FiredBy<CurrentDiplomacySelectionsModel>();
        Signal<ActiveFrameChangedSignal>().FiredBy<CurrentDiplomacySelectionsModel>();
        // Names no firing model, since DiplomacyBuyAdditionalTurnPopupMediator fires it through an
        // injected trigger.
        Signal<DiplomacyWindowClosedSignal>();
    }

    protected override void BindCommands()
    {
        Command<SpireGetDiplomacyDataCommand>().To((DiplomacyController c) => c.GetDiplomacyData);
        Command<SpireSubmitDiplomacyTurnCommand>().To((DiplomacyController c) => c.SubmitSpireDiplomacyTurn);
        Command<SpireBuyExtraTurnCommand>().To((DiplomacyController c) => c.BuyExtraTurn);
        Command<CancelDiplomacyCommand>().To((DiplomacyController c) => c.CancelDiplomacy);
        // Bound straight to a model, as it sends no request. DiplomacyController executes it too,
        // on a cancel and on a victory.
        Command<ClearRunningDiplomacyCommand>().To((IRunningActivitiesModelManipulator m) => m.ClearRunningDiplomacy);
    }

    protected override void BindModels()
    {
        // Only the controller may change the negotiation; other classes get the read-only
        // interface.
        Model<DiplomacyModel>().As<IDiplomacyDataProvider>().As<IDiplomacyManipulator>(onlyFor: typeof(DiplomacyController));
        Model<CurrentDiplomacySelectionsModel>()
            .As<ICurrentDiplomacySelectionsDataProvider>().As<ICurrentDiplomacySelectionsManipulator>();
        Model<DiplomacyGoodsPremiumCalculator>().As<IDiplomacyGoodsPremiumCalculator>();
    }

    protected override void BindControllers() => Controller<DiplomacyController>();
}
