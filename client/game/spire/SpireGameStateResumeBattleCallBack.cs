/*
 * Shows the result of a resumed battle once the spire has loaded, then announces it by signal. An
 * aborted load is only logged.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire;

public sealed class SpireGameStateResumeBattleCallBack(
    OpenDialogCommand openDialog, IEncountersModelDataProvider encounters, SpireBattleResumedSignal.Trigger battleResumed)
    : IGameStateCallback
{
    public void GameStateLoaded()
    {
        // Needs a stored encounter, which SpireGameState waits for before loading the scene.
        openDialog.Execute(DialogConstants.EncounterBattleResult, encounters.SpireEncounter!);
        battleResumed.Fire();
    }

    public void LoadingAborted() => ErrorTracking.Log("Aborted resuming spire battle");
}
