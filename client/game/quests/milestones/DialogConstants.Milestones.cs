/*
 * Declares two non-modal dialogs that take a quest: the milestone window and its content.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<IQuest> MilestoneDetailWindow = Dialog<IQuest>.CreateNonModal("Milestone");
    public static readonly Dialog<IQuest> MilestoneDetailWindowContent = Dialog<IQuest>.CreateNonModal("milestone_content");
}
