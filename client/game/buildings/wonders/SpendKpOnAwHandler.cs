/*
 * Stands between a wish to spend knowledge points and the spending itself, which the caller
 * supplies as onSpend. It works out how many points would be lost to the helped player's limit or
 * to the research needing fewer. If none would be lost, onSpend runs at once; otherwise it becomes
 * the confirm action of a popup, so aborting spends nothing.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface ISpendKpOnAwHandler
{
    /// <summary>Calls <paramref name="onSpend"/>. If some of the points would be lost, the player must confirm first.</summary>
    void SpendKpOnAncientWonder(int kpAmount, int missingResearchKp, bool isOwnEntity, Action? onSpend);
}

public sealed class SpendKpOnAwHandler(
    OpenDialogCommand openDialog, IAWHelpModelDataProvider help, IAwPushingLimitationDataProvider limitation)
    : ISpendKpOnAwHandler
{
    public void SpendKpOnAncientWonder(int kpAmount, int missingResearchKp, bool isOwnEntity, Action? onSpend)
    {
        // The limit concerns only points given to others, so an own wonder never exceeds it.
        var beyondLimit = isOwnEntity ? 0 : kpAmount - limitation.CapKpAmountByCredits(kpAmount);
        var beyondNeed = kpAmount - missingResearchKp;
        // Only one question is asked, and the limit goes first. With 10 points, a limit of 4 and 7
        // missing, beyondLimit is 6 and beyondNeed is 3, and the popup speaks of 6 lost points.
        // Had the limit been 10, it would speak of 3.
        if (beyondLimit > 0)
        {
            AskPlayer(
                this._(
                    "You're about to add more Knowledge Points than %s can receive today. The additional %d Knowledge Points will be lost. Are you sure you want to proceed?",
                    help.GetCurrentPlayer()?.GetCurrentPlayerName(), beyondLimit),
                onSpend);
        }
        else if (beyondNeed > 0)
        {
            AskPlayer(
                this._(
                    "You're about to add more Knowledge Points than are needed to complete the research. The additional %d Knowledge Points will be lost. Are you sure you want to proceed?",
                    beyondNeed),
                onSpend);
        }
        else
        {
            onSpend?.Invoke();
        }
    }

    private void AskPlayer(string message, Action? onSpend) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        new ConfirmationPopupParam("", message)
        {
            CancelText = this._("Abort"),
            ConfirmText = this._("Proceed"),
            OnConfirm = onSpend,
        });
}
