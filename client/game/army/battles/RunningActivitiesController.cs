/*
 * Looks for unfinished business whenever the player enters the city, or when AskWhetherToGoOn is
 * called. A spire battle between waves and a negotiation each lead to a popup whose buttons resume
 * or give up; any other battle is retreated from without a question. Resuming leads to the spire,
 * with a callback object that continues the activity there. Retreating only sends the command, and
 * the stored battle is cleared when the retreat signal arrives. If the spire event ends,
 * everything stored is dropped and the open questions are closed.
 */
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Asks the player whether to continue an unfinished battle or negotiation in the spire.</summary>
public sealed class RunningActivitiesController(
    IRunningActivitiesModelDataProvider activities,
    IRunningActivitiesModelManipulator manipulator,
    IEncountersModelDataProvider encounters,
    IDiplomacyDataProvider diplomacyData,
    IGameStateModelDataProvider gameState,
    GameStateChangedSignal gameStateChanged,
    BattleRetreatedSignal battleRetreated,
    SpireEventFinishedSignal spireFinished,
    SpireBattleResumedSignal.Trigger battleResumed,
    OpenDialogCommand openDialog,
    CloseDialogGroupCommand closeDialogGroup,
    OpenGameStateWithCallbackCommand openGameState,
    RetreatBattleCommand retreatBattle,
    CancelDiplomacyCommand cancelDiplomacy,
    SpireGetDiplomacyDataCommand getDiplomacyData) : QuorController
{
    /// <summary>
    /// True from the order to retreat until the signal confirms it, so that OnRetreat can tell its
    /// own retreat from others.
    /// </summary>
    private bool isRetreating;
    /// <summary>
    /// The routine that waits for negotiation data. It is stopped when the game state changes, the
    /// spire closes or the request fails.
    /// </summary>
    private Routine? diplomacyWait;

    public void AskWhetherToGoOn()
    {
        if (activities.GetRunningBattle() is { } battle)
            Handle(battle);
        // Checked independently of the battle, so both questions can be asked in one call.
        if (activities.GetRunningDiplomacy() is { PointId: var point })
        {
            AskPlayer(
                "SPIRE|We have not agreed on a diplomatic solution yet. "
                + "Do you wish to cancel negotiations or continue the efforts?",
                () => ResumeDiplomacy(point), "Cancel", () => CancelDiplomacy(point));
        }
    }

    protected override void SubscribeToBus()
    {
        Subscribe(gameStateChanged, OnGameStateChanged);
        Subscribe(battleRetreated, OnRetreat);
        Subscribe(spireFinished, ForgetAll);
    }

    protected override void Invalidate() => isRetreating = false;

    private void OnGameStateChanged(GameStateId id)
    {
        // If the player goes elsewhere while the data is loading, the negotiation must not pull
        // them into the spire afterwards.
        diplomacyWait?.Stop();
        if (id == GameStateId.City)
            AskWhetherToGoOn();
    }

    /// <summary>When the spire closes, its unfinished battle and negotiation end too.</summary>
    private void ForgetAll()
    {
        diplomacyWait?.Stop();
        manipulator.ClearRunningBattle();
        manipulator.ClearRunningDiplomacy();
        closeDialogGroup.Execute(DialogCloseGroup.UNFINISHED_BUSINESS);
    }

    private void Handle(RunningBattle battle)
    {
        // Only this combination can be continued. A manual battle, another battle type or an
        // UNKNOWN value ends in a retreat.
        if (battle is { RunningBattleType: BattleType.SPIRE, RunningBattleState: BattleState.WAVES })
        {
            AskPlayer(
                "My Liege! Our troops are still in combat! Do you want to order a retreat or continue the battle?",
                ResumeBattle, "Retreat", () => Retreat(battle));
        }
        else
        {
            Retreat(battle);
        }
    }

    private void AskPlayer(string question, Action resume, string giveUpText, Action giveUp)
    {
        var popup = ConfirmationPopupParam.Create(this._("Unfinished Business"), this._(question))
            .SetOnConfirm(this._("Continue"), resume)
            .SetOnCancel(this._(giveUpText), giveUp);
        // The close group lets ForgetAll remove the question when the spire closes, so that no
        // outdated answer can be given.
        openDialog.Execute(
            DialogConstants.ConfirmationPopup, popup with { CanWait = true }, closeGroup: DialogCloseGroup.UNFINISHED_BUSINESS);
    }

    private void ResumeBattle() => Resume(new SpireGameStateResumeBattleCallBack(openDialog, encounters, battleResumed));

    private void Resume(IGameStateCallback activity)
    {
        // In the spire no state change is needed, so the callback is run directly; otherwise it is
        // handed over with the request to open the spire.
        if (gameState.CurrentGameStateId == GameStateId.Spire)
            activity.GameStateLoaded();
        else
            openGameState.Execute(GameStateId.Spire, activity);
    }

    private void Retreat(RunningBattle battle)
    {
        // Set before the command, so that the flag is already there when the signal arrives.
        isRetreating = true;
        retreatBattle.Execute(battle.BattleId);
    }

    /// <summary>Tells the player about the retreat only if this class ordered the retreat.</summary>
    private void OnRetreat()
    {
        // The stored battle is cleared for every retreat, including those ordered elsewhere;
        // otherwise the player would be asked about it again in the city.
        manipulator.ClearRunningBattle();
        if (!isRetreating)
            return;
        isRetreating = false;
        openDialog.Execute(DialogConstants.RetreatUnfinishedBattlePopup);
    }

    private void ResumeDiplomacy(int pointId) =>
        diplomacyWait = CoroutineService.StartCoroutine(OpenDiplomacyWindowWithData(pointId));

    private IEnumerator OpenDiplomacyWindowWithData(int pointId)
    {
        // If the server refuses the request, the data will never arrive. So the waiting is stopped.
        RequestOwners.Current.Attempt(() => getDiplomacyData.Execute(pointId), () => diplomacyWait?.Stop());
        // Data of another point may still be loaded, so the id is compared and not just the
        // presence of data.
        while (diplomacyData.CurrentSpireDiplomacyData?.PointId != pointId)
            yield return null;
        Resume(new SpireGameStateResumeDiplomacyCallBack(openDialog, encounters));
    }

    private void CancelDiplomacy(int pointId)
    {
        cancelDiplomacy.Execute(pointId);
        // Cleared at once without waiting for an answer, so the next visit to the city does not
        // repeat the question.
        manipulator.ClearRunningDiplomacy();
    }
}
