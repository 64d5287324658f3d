using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>Tells the player to reach the next chapter before scouting again, and offers to open the story quest.</summary>
public sealed class SolveMoreQuestsMediator : AbstractContent
{
    [Wired] private readonly ButtonComponent goToQuestButton = null!;

    [Inject] private readonly IQuestModelDataProvider quests = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void SetupUI() => goToQuestButton.OverwriteOnClickListener(GoToQuest);

    private void GoToQuest()
    {
        if (quests.GetStoryQuest() is not { } quest)
        {
            ErrorTracking.RecordException(
                "NoStoryQuestForScouting", "There was no story quest provided to continue scouting");
            return;
        }

        openDialog.Execute(DialogConstants.QuestPopup, quest);
        Close();
    }
}
