/*
 * Connects a list of quests to a fixed row of slots, and decides when cards change at once and
 * when they are animated. On start, it fills the slots and plays the entry animation. Later, each
 * QuestsModifiedSignal refreshes the cards in place and leaves added, removed and moved quests to
 * the animator. UpdateQuests has to run before the slots are filled, because they are filled from
 * sortedQuests.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>A row of the season's quests, one card for each slot.</summary>
public abstract class SeasonPassQuestContainer : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template questCard = null!, completedCard = null!;
    [Wired] private readonly SeasonPassQuestCardAnimationSlot[] slots = [];
    [Wired] private readonly SeasonPassQuestCardAnimator animator = null!;

    [Inject] private readonly ISeasonPassQuestViewDataProvider questView = null!;

    private List<IQuest> sortedQuests = [];
    /// <summary>
    /// Keeps OnStart from repeating a Setup that the owner has already called. InitialSetup
    /// destroys all children of a slot.
    /// </summary>
    private bool isSetUp;

    [field: Inject]
    protected ISeasonPassDataProvider SeasonPass { get; private set; } = null!;

    public virtual void Setup()
    {
        isSetUp = true;
        var factory = new SeasonPassQuestCardFactory(Container, questCard, completedCard);
        foreach (var slot in slots)
            slot.InitialSetup(factory);
    }

    public void UpdateQuests()
    {
        sortedQuests = questView.GetSortedQuests(GetQuests());
        // The old ids come from the slots, not from the previous list, so the comparison starts
        // from the cards that are really shown.
        animator.UpdateAnimationData(slots, [.. slots.Select(slot => slot.QuestID)], sortedQuests);
    }

    public void InstantlySetupAllSlots()
    {
        // With two quests and three slots, the last slot gets null and shows the card for "no
        // quest". Quests beyond the last slot get no card.
        foreach (var (index, slot) in slots.Index())
            slot.UpdateCard(sortedQuests.ElementAtOrDefault(index));
    }

    public void UpdateQuestCards()
    {
        UpdateQuests();
        foreach (var slot in slots)
            slot.RefreshCard(sortedQuests);
        // The callback brings the slots in line with sortedQuests when the animation ends. Slots
        // that already show the right quest are left alone by UpdateCard.
        animator.PlayAnimateCards(InstantlySetupAllSlots);
    }

    protected override void OnStart()
    {
        if (!isSetUp)
            Setup();
        UpdateQuests();
        InstantlySetupAllSlots();
        animator.PlayEntryAnimation();
    }

    protected abstract List<IQuest> GetQuests();

    /// <summary>The player's progress in the season. If the data is missing, reports an error and returns null.</summary>
    protected ISeasonPassEventProperty? GetProperty()
    {
        var property = SeasonPass.GetSeasonPassEventProperty();
        if (property is null)
        {
            ErrorTracking.RecordException(
                "SeasonPassEventPropertyUnavailable", "Could not read SeasonPassEventProperty from event");
        }

        return property;
    }

    [Inject]
    private void ListenToQuests(QuestsModifiedSignal questsModified) => Subscribe(questsModified, UpdateQuestCards);
}
