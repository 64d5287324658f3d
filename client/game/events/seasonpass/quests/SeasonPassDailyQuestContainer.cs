/*
 * Adds a countdown to the next daily quests to the general quest container. The timer is set
 * during Setup and again on every event update, since the remaining time comes from the season's
 * property.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

public sealed class SeasonPassDailyQuestContainer : SeasonPassQuestContainer
{
    [Wired] private readonly CountDownText nextQuestsCountdown = null!;
    [Wired] private readonly Node questResetContainer = null!;

    public override void Setup()
    {
        base.Setup();
        UpdateTimer();
    }

    protected override List<IQuest> GetQuests() => SeasonPass.GetDailyQuests();

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal eventsUpdated) => Subscribe(eventsUpdated, UpdateTimer);

    private void UpdateTimer()
    {
        if (!SeasonPass.IsSeasonActive() || GetProperty() is not { } property)
            return;
        var next = property.NextDailyQuestsIn.GetRemainingWholeSeconds();
        // No more daily quests will come this season, so the countdown is hidden by scaling its
        // container to zero; the node stays active.
        if (SeasonPass.IsEventEndCloserThanQuestReroll(next))
            questResetContainer.LocalScale = Vector2.Zero;
        else
            nextQuestsCountdown.StartTimer(next);
    }
}
