using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Events.Challenges;

/// <summary>All about the running challenge, in which certain products and spells earn medals. Without one, answers are null or false.</summary>
public interface IChallengeEventDataProvider
{
    ISeasonalEvent? GetActiveEvent();

    bool IsEventActive();

    ChallengeEventConfig? GetActiveEventConfig();

    /// <summary>Never null; a missing picture is reported.</summary>
    Sprite? GetSlotIcon(ChallengeEventSlot slot);

    ChallengeEventSlot? GetProductionSlot(ICityEntityConfig configuration, IEntityProduct? product);

    ChallengeEventSlot? GetSpellSlot(ISpell spell);

    /// <summary>Null once all are reached.</summary>
    ChallengeEventMilestone? GetNextMilestone();

    int GetCurrentMedalAmount();

    ChallengeEventMilestone? GetLastMilestone();

    ChallengeEventSlotType? GetProduceConfigType();

    ChallengeEventSlotType? GetSpendConfigType();

    bool HasReachedLastMilestone();

    /// <summary>Whether medals are still good for something.</summary>
    bool ShouldShowEarningMedals();

    ChallengeEventMilestone? GetHighestEarnedMilestone();
}
