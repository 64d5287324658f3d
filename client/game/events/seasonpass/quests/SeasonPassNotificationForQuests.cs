using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Shows whether the player has completed quests whose rewards are still to be collected.</summary>
public abstract class AbstractSeasonPassNotificationForQuests : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node? hasNoUnclaimed, hasUnclaimed;

    [field: Inject]
    protected ISeasonPassDataProvider SeasonPass { get; private set; } = null!;

    protected override void OnStart() => UpdateUI();

    protected abstract int GetClaimableQuests();

    // Both signals are needed. QuestsUpdatedSignal does not report removed quests, such as collected ones. QuestsModifiedSignal
    // does not report payments towards a quest.
    [Inject]
    private void Listen(QuestsUpdatedSignal questsUpdated, QuestsModifiedSignal questsModified)
    {
        Subscribe(questsUpdated, _ => UpdateUI());
        Subscribe(questsModified, UpdateUI);
    }

    private void UpdateUI()
    {
        var count = GetClaimableQuests();
        hasNoUnclaimed?.SetActive(count < 1);
        hasUnclaimed?.SetActive(count > 0);
    }
}

public sealed class SeasonPassNotificationForAllQuests : AbstractSeasonPassNotificationForQuests
{
    protected override int GetClaimableQuests() =>
        SeasonPass.GetClaimableDailyQuests().Count + SeasonPass.GetClaimableWeeklyQuests().Count;
}

public sealed class SeasonPassNotificationForDailyQuests : AbstractSeasonPassNotificationForQuests
{
    protected override int GetClaimableQuests() => SeasonPass.GetClaimableDailyQuests().Count;
}

public sealed class SeasonPassNotificationForWeeklyQuests : AbstractSeasonPassNotificationForQuests
{
    protected override int GetClaimableQuests() => SeasonPass.GetClaimableWeeklyQuests().Count;
}
