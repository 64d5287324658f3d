/*
 * Shows one progress view per quest condition. The data provider pairs each condition's info with
 * an id, by which GetContent finds the existing view when the same quest is updated.
 */
using Tessary.Client.Game.Quests.Panel;

namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestProgressModule : NonRebuildingQuestPopupContentModule<QuestDetailProgressView>
{
    [Wired] private readonly Template conditionTemplate = null!;

    [Inject] private readonly IQuestDialogDataProvider dialogData = null!;

    protected override void CreateContentMediator(IQuest quest)
    {
        foreach (var (id, info) in dialogData.CreateQuestConditionViewInfosForQuestConditions(quest))
            GetContent(id, conditionTemplate).SetCondition(info);
    }
}
