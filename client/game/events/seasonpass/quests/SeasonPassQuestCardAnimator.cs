/*
 * Runs two routines over the slots of a section: one lets all cards enter, the other replaces a
 * removed card and then slides cards to their new slots. UpdateAnimationData has to come first,
 * since it hands over the slots and lets the state compare the old quest ids with the new ones.
 * PlayAnimateCards starts only if a change is pending. The slots count their own running tweens,
 * and the routines wait between steps until no slot is moving.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Animates the quest cards of a section when its quests have changed.</summary>
public sealed class SeasonPassQuestCardAnimator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;

    [Inject] private readonly ISeasonPassQuestViewDataProvider questView = null!;

    private readonly SeasonPassQuestCardAnimatorState state = new();
    private IReadOnlyList<SeasonPassQuestCardAnimationSlot> slots = [];
    private Routine? entry, cards;

    public void UpdateAnimationData(
        IReadOnlyList<SeasonPassQuestCardAnimationSlot> slots, IReadOnlyList<int> previousQuestIds, IReadOnlyList<IQuest> quests)
    {
        this.slots = slots;
        state.UpdateState(quests, previousQuestIds);
    }

    public void PlayEntryAnimation()
    {
        entry?.Stop();
        entry = StartRoutine(EnterAll());
    }

    /// <param name="onComplete">
    /// Called at the end of the animation. Ignored if there is nothing to animate, or if an animation is already running.
    /// </param>
    public void PlayAnimateCards(Action? onComplete)
    {
        // An update that arrives while the routine is in its loop is not lost: UpdateState raises
        // ShouldAnimate again, and the loop makes another pass.
        if (state.ShouldAnimate && cards is null or { IsDone: true })
            cards = StartRoutine(AnimateCards(onComplete));
    }

    public void StopAllAnimations()
    {
        entry?.Stop();
        cards?.Stop();
    }

    protected override void OnDestroy()
    {
        StopAllAnimations();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(QuestCollectedSignal collected) => Subscribe(collected, state.OnQuestWasCollected);

    private IEnumerator EnterAll()
    {
        foreach (var slot in slots)
        {
            slot.AnimateCardEnter(withDelay: true);
            slot.SetCardInteractionActive(false);
        }

        yield return WaitForAnimation();
        SetCardsInteractive(true);
    }

    private IEnumerator AnimateCards(Action? onComplete)
    {
        canvasGroup.Interactable = false;
        // Lets a running entry animation finish first, because both routines move the same cards.
        yield return WaitForAnimation();
        while (state.ShouldAnimate)
        {
            // Clears the flag before the work, not after it. An update during the waits below can
            // then set it again, whereas clearing it at the end would drop that update.
            state.CardAnimationStarted();
            if (state.RemovedQuestId >= 0)
                SetCardsInteractive(false);
            Report("Animate Cards");
            yield return ReplaceRemovedCard();
            yield return SortCards();
        }

        // The callback may give slots new cards, and UpdateCard leaves those invisible. ShowAtRest
        // therefore has to come after it.
        onComplete?.Invoke();
        foreach (var slot in slots)
            slot.ShowAtRest();
        canvasGroup.Interactable = true;
        SetCardsInteractive(true);
    }

    /// <summary>
    /// Example: the slots show quests 4, 7 and 9, quest 7 is removed and quest 12 is new. The card
    /// in the middle leaves and the card for 12 enters there, so SortCards starts from 4, 12, 9.
    /// Without a new quest, the slot gets the card for "no quest" and its id becomes -1.
    /// </summary>
    private IEnumerator ReplaceRemovedCard()
    {
        var removed = state.RemovedQuestId;

        // A new quest may arrive late, when its slot already shows the card for "no quest". The new card then replaces that card.
        var isAddedMissing = state.AddedQuest is { } added && !slots.Any(slot => slot.QuestID == added.Id);
        // The slot of the removed quest comes first, and an empty slot is used only if there is
        // none. The test for removed >= 0 keeps the "nothing removed" value -1 from matching an
        // empty slot, whose id is also -1.
        var slot = slots.FirstOrDefault(slot => removed >= 0 && slot.QuestID == removed)
            ?? slots.FirstOrDefault(slot => isAddedMissing && slot.QuestID < 0);
        if (slot is null)
            yield break;
        slot.AnimateCardExit(wasCollected: removed == state.FlushCollectedQuest());
        yield return WaitForAnimation();
        // AddedQuest is read after the wait, so an update that came during the exit animation is
        // already included.
        slot.UpdateCard(state.AddedQuest);
        slot.AnimateCardEnter(withDelay: false);
        slot.SetCardInteractionActive(false);
        yield return WaitForAnimation();
    }

    private IEnumerator SortCards()
    {
        var movements = questView.GetCardMovements(state.CurrentQuestIds, [.. slots.Select(slot => slot.QuestID)]);
        // Each movement leads from the slot in Key to the slot in Value. The cards are gathered in
        // a list before any slot changes: in a swap of slots 0 and 1, slot 1 may already hold the
        // card of slot 0 when its own card is needed.
        var moved = movements.Select(movement => (Target: movement.Value, Card: slots[movement.Key].Card!)).ToList();
        foreach (var (target, card) in moved)
            slots[target].UpdateWithExitingCard(state.Quests.ElementAtOrDefault(target), card);
        // Moved cards have kept their place on the screen and so have an offset from their new
        // slot. Cards with no horizontal offset are skipped by the slot itself.
        foreach (var slot in slots)
            slot.DoHorizontalSlide();
        yield return WaitForAnimation();
    }

    private IEnumerator WaitForAnimation()
    {
        while (slots.Any(slot => slot.IsAnimating()))
            yield return null;
    }

    private void SetCardsInteractive(bool isInteractive)
    {
        foreach (var slot in slots)
            slot.SetCardInteractionActive(isInteractive);
    }

    private void Report(string message) => TagLog.Log<Tags.SeasonPass.Animations>(
        $"{Node.Name}:{message}:\n{string.Join(',', state.PreviousQuestIds)}\n{string.Join(',', state.CurrentQuestIds)}");
}
