/*
 * Supplies the weekly quests to the base class and shows when the next ones come and how many are
 * still waiting. UpdateUI runs after the base class has filled the slots, and again whenever the
 * events or the quests change.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

public sealed class SeasonPassWeeklyQuestContainer : SeasonPassQuestContainer
{
    [Wired] private readonly Text timerText = null!, queueText = null!;
    [Wired] private readonly Node timer = null!;

    protected override void OnStart()
    {
        base.OnStart();
        UpdateUI();
    }

    protected override List<IQuest> GetQuests() => SeasonPass.GetWeeklyQuests();

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal eventsUpdated, QuestsModifiedSignal questsModified)
    {
        Subscribe(eventsUpdated, UpdateUI);
        Subscribe(questsModified, UpdateUI);
    }

    private void UpdateUI()
    {
        if (!SeasonPass.IsSeasonActive() || GetProperty() is not { } property)
            return;
        var next = property.NextWeeklyQuestsIn.GetRemainingWholeSeconds();
        // If the event ends before new quests would come, there is nothing to count down to, so
        // the timer is hidden and the texts stay unchanged.
        if (SeasonPass.IsEventEndCloserThanQuestReroll(next))
        {
            timer.SetActive(false);
            return;
        }

        timerText.Text = TimeFormatting.GetRunningTimeDisplay(next);
        // With 10 quests in total, 3 completed and 4 in the current list, the queue shows 3.
        queueText.Text = $"{property.WeeklyQuestsTotal - property.WeeklyQuestsCompleted - GetQuests().Count}";
    }
}
