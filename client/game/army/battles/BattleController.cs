/*
 * Turns battle commands into server requests and passes the answers on to the battle result model.
 * Each kind of battle goes through Fight, which prepares the state before it sends the request.
 * The result arrives separately, in the handlers registered by SubscribeToBus, which store it and
 * then send the tracking. Retreating and reviving do not touch the result here; they only fire
 * signals that depend on the verdict.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>
/// Sends battles to the server, and stores the results from the server's answers. The server decides each battle immediately.
/// </summary>
public sealed class BattleController(
    IDefaultRewardVOConverter rewards,
    IEncountersModelManipulator encountersManipulator,
    IEncountersModelDataProvider encounters,
    IBattleResultModelManipulator battleResults,
    IBattleDataFactory factory,
    IRunningActivitiesModelManipulator runningActivities,
    BattleTrackingController tracking,
    UnlockEncounterCommand unlockEncounter,
    UnitHealedSignal.Trigger unitHealed,
    UnitNotHealedSignal.Trigger unitNotHealed,
    BattleRetreatedSignal.Trigger battleRetreated) : QuorController
{
    public void InstantProvinceBattle(IEncounter encounter, List<ISquad> playerUnits)
    {
        var (column, row) = encounter.CellPosition;
        Fight(
            encounter,
            new RequestBattlefieldServiceInstantBattle(
                r: column, q: row, encounter.Index, factory.CreateUnitSquadVOs(playerUnits)),
            playerUnits);
    }

    public void InstantSpireBattle(ISpireEncounter encounter, List<ISquad> playerUnits) => Fight(
        encounter, new RequestSpireBattleServiceInstantBattle(encounter.Index, factory.CreateUnitSquadVOs(playerUnits)),
        playerUnits);

    /// <summary>
    /// Sends no squads, because the request names only the running battle. Tracking therefore
    /// receives null for the player's units.
    /// </summary>
    public void InstantSpireNextWaveBattle(IEncounterSetter encounter, int battleId) =>
        Fight(encounter, new RequestSpireBattleServiceInstantNextWave(battleId), playerUnits: null);

    /// <summary>
    /// Fires the signal only when the server agrees. A refusal changes nothing here.
    /// </summary>
    public void RetreatBattle(int battleId) => SendForVerdict([new RequestBattleServiceRetreat(battleId)], isGranted =>
    {
        if (isGranted)
            battleRetreated.Fire();
    });

    /// <summary>
    /// A lost request counts as a refusal. The result window blocks input until one of the two
    /// signals arrives, so each outcome has to fire one.
    /// </summary>
    public void ReviveUnits(int battleId, int wave, int unitId) => SendForVerdict(
        [new RequestArmyServiceReviveUnits(battleId, wave, unitId)],
        isGranted =>
        {
            if (isGranted)
                unitHealed.Fire(unitId);
            else
                unitNotHealed.Fire(unitId);
        },
        onLost: () => unitNotHealed.Fire(unitId));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseBattlefieldServiceInstantBattle>(response => OnInstantProvinceBattle(response.ResponseData));
        Subscribe<ResponseSpireBattleServiceInstantBattle>(response => OnInstantSpireBattle(response.ResponseData));
        Subscribe<ResponseSpireBattleServiceInstantNextWave>(response => OnInstantSpireBattle(response.ResponseData));
    }

    // Clears the result of the last battle first. Otherwise, the result window would use the old result if the server refuses
    // this battle.
    private void Fight(IEncounter encounter, ServerRequest request, IReadOnlyList<ISquad>? playerUnits)
    {
        battleResults.Forget();
        encountersManipulator.SetEncounterIsWaitingForResponse(encounter, true);
        tracking.StartBattleTracking(encounter, playerUnits);
        // Ends the waiting whether the request is granted, refused or lost. When the waiting ends
        // and no result is stored, the result window closes, so a result has to be stored before
        // that to be shown.
        SendForVerdict([request], _ => StopWaiting(), StopWaiting);

        void StopWaiting() => encountersManipulator.SetEncounterIsWaitingForResponse(encounter, false);
    }

    private void OnInstantProvinceBattle(InstantBattleResultVO result)
    {
        battleResults.Update(result);
        // Without an encounter result, nothing is unlocked, but the battle's result is still
        // stored and tracked.
        if (result.encounter_result is { } won)
            unlockEncounter.Execute(new UnlockEncounterResult(won, rewards));
        tracking.SendBattleTracking();
    }

    private void OnInstantSpireBattle(InstantSpireBattleResultVO result)
    {
        // Winning wave 3 of 5 keeps the running battle; losing it, or fighting wave 5, clears it.
        if (battleResults.Update(result).IsOver)
            runningActivities.ClearRunningBattle();
        tracking.SendBattleTracking();
        // The answer does not name its encounter here, so the current spire encounter is used.
        // This comes after the result is stored, because the result window looks for it once the
        // waiting ends.
        encountersManipulator.SetEncounterIsWaitingForResponse(encounters.SpireEncounter, false);
    }
}
