/*
 * Reopens the diplomacy window on the current spire encounter once a game state has loaded; an
 * aborted load only leaves a log entry.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class SpireGameStateResumeDiplomacyCallBack(OpenDialogCommand openDialog, IEncountersModelDataProvider encounters)
    : IGameStateCallback
{
    /// <summary>
    /// The encounter is read only now, so it must be set by the time loading ends.
    /// </summary>
    public void GameStateLoaded() =>
        openDialog.Execute(
            DialogConstants.DiplomacyScreen, encounters.SpireEncounter!, closeGroup: DialogCloseGroup.SPIRE_DIPLOMACY);

    public void LoadingAborted() => ErrorTracking.Log("Aborted resuming spire diplomacy");
}
