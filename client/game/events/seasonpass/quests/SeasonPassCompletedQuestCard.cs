/*
 * Compares the time until the next quests with the time until the season ends and shows one of two
 * hints. The base class does the comparison, and the daily and weekly cards only supply their own
 * waiting time through NextQuestIn.
 */
namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Takes the place of a completed quest, and tells whether new quests come soon or only in the next season.</summary>
public abstract class AbstractSeasonPassCompletedQuestCard : Component
{
    [Wired] private readonly Node nextQuestsSoon = null!, nextQuestsNextSeason = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    protected override void OnStart()
    {
        // Without season data neither hint is touched, so both keep the state set in the scene.
        if (seasonPass.GetSeasonPassEventProperty() is not { } property)
            return;
        // True if the season ends before new quests would arrive. The two hints exclude each
        // other.
        var isLast = seasonPass.IsEventEndCloserThanQuestReroll(NextQuestIn(property).GetRemainingWholeSeconds());
        nextQuestsSoon.SetActive(!isLast);
        nextQuestsNextSeason.SetActive(isLast);
    }

    protected abstract RemainingTime NextQuestIn(ISeasonPassEventProperty property);
}

public sealed class SeasonPassCompletedDailyQuestCard : AbstractSeasonPassCompletedQuestCard
{
    protected override RemainingTime NextQuestIn(ISeasonPassEventProperty property) => property.NextDailyQuestsIn;
}

public sealed class SeasonPassCompletedWeeklyQuestCard : AbstractSeasonPassCompletedQuestCard
{
    protected override RemainingTime NextQuestIn(ISeasonPassEventProperty property) => property.NextWeeklyQuestsIn;
}
