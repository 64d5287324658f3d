using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Opens the popup about bonus chests, and records what the player has already seen in the current tournament.</summary>
public sealed class TournamentViewController(OpenDialogCommand openDialog, ITournamentManipulator manipulator)
{
    public void OpenBonusReachedDialog()
    {
        openDialog.Execute(DialogConstants.TournamentBonusReached);
        manipulator.SaveBonusChestPopupShown();
    }

    public void SaveChestTransitionAnimationPlayed() => manipulator.SaveChestTransitionAnimationPlayed();
}
