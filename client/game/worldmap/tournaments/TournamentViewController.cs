using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Shows what is to be seen once in each tournament, and records that it was shown.</summary>
public sealed class TournamentViewController(OpenDialogCommand openDialog, ITournamentManipulator manipulator)
{
    public void OpenBonusReachedDialog()
    {
        openDialog.Execute(DialogConstants.TournamentBonusReached);
        manipulator.SaveBonusChestPopupShown();
    }

    public void SaveChestTransitionAnimationPlayed() => manipulator.SaveChestTransitionAnimationPlayed();
}
