/*
 * Shows and hides the province screen in response to the visit signals, and queues the reward
 * screens. The screen needs both its loaded scene and the server's encounter data, which can
 * arrive in either order, so TryToShow waits until both are there. A visit counter tells a scene
 * that loads too late from the one now wanted. After the last reward, OnRewardQueueIsFinished
 * takes the player out of a completed province.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Lays the province's screen over the map, and shows the rewards of cleared encounters one after the other.</summary>
public sealed class ProvinceVisitViewController(
    IEncountersModelDataProvider encounters,
    IOwnPlayerModelDataProvider ownPlayer,
    IInputController input,
    OpenDialogCommand openDialog,
    OpenDialogAsQueuedCommand queueDialog,
    WorldMapLeaveProvinceCommand leaveProvince,
    ProvinceScreenReadySignal.Trigger screenReady,
    PendingTournamentFinishedAnimationSignal.Trigger tournamentProvinceFinished,
    DialogQueueIsFinishedSignal dialogQueueFinished,
    VisitProvinceSignal provinceVisited,
    ProvinceInfoReceivedSignal infoReceived,
    LeaveProvinceSignal provinceLeft) : QuorController
{
    /// <summary>
    /// The first flag tells that the encounters of the present visit have arrived. The second tells
    /// the end of the reward queue from that of other queued dialogs.
    /// </summary>
    private bool isResponseReceived, isWaitingForRewards;
    /// <summary>
    /// Goes up on each entry, exit and invalidation. A scene load remembers the value it started
    /// with and is out of date once the two differ.
    /// </summary>
    private int visit;
    private Scene? screen;
    /// <summary>
    /// Null until the scene of the present visit is loaded, and again after leaving.
    /// </summary>
    private ProvinceScreenMediator? provinceScreenMediator;

    /// <summary>
    /// Queues up to three screens in a fixed order: encounter rewards, province completion,
    /// production boost.
    /// </summary>
    public void ShowEncounterRewards(UnlockEncounterResult result)
    {
        if (encounters.GetProvinceForEncounterResult(result) is not { } province)
            return;
        List<IRewardScreenInfo> screens = [];
        // Tournament encounters get no screen of their own here. TournamentEncounterButton shows
        // their rewards on the button instead.
        if (result.EncounterRewards.HasAnyRewards() && province.Group != ProvinceGroup.TOURNAMENTS)
            screens.Add(new EncounterRewardInfo(ownPlayer.Username, result));
        if (result.IsProvinceCompleted)
        {
            screens.Add(new ProvinceCompletedRewardInfo(result, province.Group));
            if (province is ITournamentProvince tournament)
            {
                ErrorTracking.Log($"Show encounter rewards for: {tournament.Number} : {tournament.Level}");
                tournamentProvinceFinished.Fire(result.ProvincePosition);
            }
        }

        if (result.HasProductionBoost)
            screens.Add(new ProductionBoostRewardInfo(result.SpecialRewards));
        // Has to be set before the direct call below, which would otherwise return without doing
        // anything.
        isWaitingForRewards = true;
        screens.ForEach(screen => queueDialog.Execute(DialogConstants.RewardScreen, screen));
        // With nothing queued there are no reward dialogs to wait for, so the follow-up runs at
        // once.
        if (screens.Count == 0)
            OnRewardQueueIsFinished();
    }

    protected override void SubscribeToBus()
    {
        Subscribe(dialogQueueFinished, OnRewardQueueIsFinished);
        Subscribe(provinceVisited, _ => ShowProvinceScreen());
        Subscribe(infoReceived, OnProvinceInfoReceived);
        Subscribe(provinceLeft, _ => HideProvinceScreen());
    }

    protected override void Invalidate()
    {
        // Makes a scene load that is still running count as out of date.
        visit++;
        isResponseReceived = false;
        isWaitingForRewards = false;
        provinceScreenMediator = null;
        screen = null;
        input.SetActive(true, this);
    }

    private void ShowProvinceScreen()
    {
        isResponseReceived = false;
        // Stays off on behalf of this controller until HideProvinceScreen or Invalidate turns it
        // on again.
        input.SetActive(false, this);
        // Suppose this entry gets number 1. Leaving raises visit to 2, so when the scene arrives
        // with ofVisit 1, OnSceneLoaded unloads it instead of showing it.
        var ofVisit = ++visit;
        CoroutineService.StartCoroutine(
            SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.Province, scene => OnSceneLoaded(scene, ofVisit)));
    }

    private void OnSceneLoaded(Scene scene, int ofVisit)
    {
        // Assigned before the check, because Unload works on this field.
        screen = scene;
        if (ofVisit != visit)
        {
            // The player has left the province before its scene was loaded.
            Unload();
            return;
        }

        provinceScreenMediator = scene.Roots[0].GetInChildren<ProvinceScreenMediator>();
        // Stays hidden until TryToShow has filled it, so that no empty landscape appears while the
        // server's answer is pending.
        provinceScreenMediator?.Node.SetActive(false);
        TryToShow();
    }

    private void OnProvinceInfoReceived(EncounterType type)
    {
        isResponseReceived = true;
        // A tournament opens the dialog of its first encounter directly. If the list is empty, no
        // dialog opens.
        if (type != EncounterType.TOURNAMENT)
            TryToShow();
        else if (encounters.ProvinceEncounters is [var first, ..])
            openDialog.Execute(DialogConstants.TournamentEncounter, first);
    }

    private void TryToShow()
    {
        if (provinceScreenMediator is null || !isResponseReceived)
            return;
        // The buttons are created before the node is switched on, and the ready signal comes last,
        // when the screen is complete.
        provinceScreenMediator.ShowEncounters();
        provinceScreenMediator.Node.SetActive(true);
        screenReady.Fire();
    }

    private void HideProvinceScreen()
    {
        visit++;
        provinceScreenMediator = null;
        Unload();
        input.SetActive(true, this);
    }

    private void Unload()
    {
        // Skips a scene that was never loaded or is already gone: the pattern does not match null.
        if (screen is { IsLoaded: true })
            Stage.Current.Scenes.Unload(screen);
        screen = null;
    }

    private void OnRewardQueueIsFinished()
    {
        // The signal also fires for dialogs that have nothing to do with rewards, and those must
        // not end the visit.
        if (!isWaitingForRewards)
            return;
        isWaitingForRewards = false;
        // If the player has already left, CurrentProvince is null, the comparison is false and no
        // second exit follows.
        if (encounters.CurrentProvince?.IsCompleted == true)
            leaveProvince.Execute();
    }
}
