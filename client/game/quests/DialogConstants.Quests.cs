/*
 * Adds the quest dialogs to the partial DialogConstants class, each created once as a static key.
 * Windows typed Dialog<IQuest> take a quest, while content parts and tooltips are untyped.
 */
using Tessary.Client.Game.Quests;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    /// <summary>
    /// This window and the next two share the group and the number 4800; changing one alone would
    /// set it apart from the others.
    /// </summary>
    public static readonly Dialog<IQuest> KeyDialogQuests =
        Dialog<IQuest>.CreateNonModal("KeyDialogQuestMainEvent", DEFAULT_CURRENCY_EVENT, 4800);
    public static readonly Dialog<IQuest> KeyDialogLastQuestMilestone =
        Dialog<IQuest>.CreateNonModal("KeyDialogQuestMainEventLastQuest", DEFAULT_CURRENCY_EVENT, 4800);
    public static readonly Dialog<IQuest> KeyDialogQuestMainEventWaitingForQuest =
        Dialog<IQuest>.CreateNonModal("KeyDialogQuestMainEventWaitingForQuest", DEFAULT_CURRENCY_EVENT, 4800);
    /// <summary>
    /// A content name is its window's name plus "_content". The fields say Quests where the strings
    /// say QuestMainEvent, so search by string.
    /// </summary>
    public static readonly Dialog KeyDialogQuestsContent = Dialog.CreateNonModal("KeyDialogQuestMainEvent_content");
    public static readonly Dialog KeyDialogLastQuestMilestoneContent =
        Dialog.CreateNonModal("KeyDialogQuestMainEventLastQuest_content");
    public static readonly Dialog KeyDialogQuestMainEventWaitingForQuestContent =
        Dialog.CreateNonModal("KeyDialogQuestMainEventWaitingForQuest_content");
    /// <summary>
    /// Created without a group or number, unlike the main event windows above.
    /// </summary>
    public static readonly Dialog<IQuest> QuestPopup = Dialog<IQuest>.CreateNonModal("quest");
    public static readonly Dialog QuestContent = Dialog.CreateNonModal("quest_content");
    public static readonly Dialog QuestRewardBonusResourceTooltip = Dialog.CreateNonModal("QuestRewardBonusResourceTooltip");
    public static readonly Dialog QuestTooltip = Dialog.CreateNonModal("QuestTooltip");
}
