using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>A window that shows one quest. After a repeatable quest or an event's quest, the window shows the next one.</summary>
public sealed class QuestPopupMediator : AbstractWindowMediator
{
    [Inject] private readonly IQuestModelDataProvider quests = null!;
    [Inject] private readonly QuestShownSignal.Trigger questShown = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvents = null!;

    private IQuest currentQuest = null!;

    public override void Init(OpenedDialogData dialogData)
    {
        currentQuest = (IQuest)dialogData.DialogParams!;
        base.Init(dialogData);
        SetWindowTitle(currentQuest.Title ?? "");
        if (!currentQuest.IsFakeQuest)
            questShown.Fire(currentQuest);
    }

    [Inject]
    private void Listen(QuestsRemovedSignal removed, QuestReplacedSignal replaced)
    {
        Subscribe(replaced, OnQuestReplaced);
        Subscribe(removed, _ =>
        {
            if (ShouldCloseWindow())
                Close();
        });
    }

    private void OnQuestReplaced(IQuest old, IQuest? successor)
    {
        if (currentQuest?.Id != old.Id)
            return;
        if (successor is null)
        {
            Close();
            return;
        }

        currentQuest = successor;
        SetWindowTitle(successor.Title ?? "");
    }

    private bool ShouldCloseWindow()
    {
        // A video quest, which a citizen in the city offers, is never among the player's quests. Its window stays open anyway.
        if (currentQuest is null or { IsRepeatable: true } or { Type: QuestTypes.VIDEO_AD } || quests.HasQuest(currentQuest.Id))
            return false;
        var isOfRunningEvent = currencyEvents.IsEventActive() && !string.IsNullOrEmpty(currentQuest.SubType)
            && currentQuest.SubType == currencyEvents.GetActiveEvent()?.SubType;
        return !isOfRunningEvent || currentQuest.Type == QuestTypes.FakeLastQuestMilestoneQuest;
    }
}
