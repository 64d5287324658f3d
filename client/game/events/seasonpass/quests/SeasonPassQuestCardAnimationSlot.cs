using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>A slot for one quest card. It animates cards that arrive, leave or come from another slot.</summary>
public sealed class SeasonPassQuestCardAnimationSlot : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly float baseDelay = 0.5f, delayDuration = 0.5f;
    [Wired] private readonly float verticalAnimationDuration = 1, verticalAnimationWay = 200, horizontalAnimationDuration = 1;
    [Wired] private readonly Ease verticalEaseMode = Ease.Linear, horizontalEaseMode = Ease.Linear;
    [Wired] private readonly float punchStrength = 1, punchTweenElasticity = 1;
    [Wired] private readonly int punchTweenVibrato = 10;

    private SeasonPassQuestCardFactory factory = null!;
    private SeasonPassQuestCard? questCard;
    private IQuest? assignedQuest;
    private int slotIndex, runningTweens;

    public Node? Card { get; private set; }

    /// <summary>The id of the slot's quest, or -1 if the slot has no quest.</summary>
    public int QuestID => assignedQuest?.Id ?? -1;

    public bool IsAnimating() => runningTweens > 0;

    public void InitialSetup(SeasonPassQuestCardFactory factory)
    {
        this.factory = factory;
        UpdateIndex();
        foreach (var child in Node.Children.ToArray())
            child.Destroy();
    }

    public void UpdateIndex() => slotIndex = Node.SiblingIndex;

    /// <summary>
    /// Gives the slot a card for the quest. The card is invisible until <see cref="AnimateCardEnter"/> or
    /// <see cref="ShowAtRest"/> is called.
    /// </summary>
    public void UpdateCard(IQuest? quest)
    {
        if (QuestID == (quest?.Id ?? -1) && Card is not null)
            return;
        assignedQuest = quest;
        AssignCard(factory.UpdateCardInstance(quest, Card));
        ShowAsNew();
    }

    /// <summary>Updates the progress that the card shows for its quest, without any animation.</summary>
    public void RefreshCard(IEnumerable<IQuest> quests)
    {
        if (questCard is null || quests.FirstOrDefault(quest => quest.Id == QuestID) is not { } quest)
            return;
        assignedQuest = quest;
        questCard.Setup(quest);
        if (!IsAnimating())
            questCard.SetInteractionActive(true);
    }

    /// <summary>Takes over a card from another slot. At first, the card keeps its place on the screen.</summary>
    public void UpdateWithExitingCard(IQuest? quest, Node card)
    {
        assignedQuest = quest;
        AssignCard(card);
    }

    public void AnimateCardEnter(bool withDelay)
    {
        if (Card is null)
            return;
        Fade(0);
        Card.AnchoredPosition = new Vector2(0, verticalAnimationWay);
        Slide(0, 1, withDelay ? baseDelay + delayDuration * slotIndex : 0);
    }

    /// <param name="wasCollected">Whether the quest was collected. If so, its card leaves downwards, otherwise upwards.</param>
    public void AnimateCardExit(bool wasCollected)
    {
        if (Card is null)
            return;
        Card.AnchoredPosition = Vector2.Zero;
        Slide(wasCollected ? -verticalAnimationWay : verticalAnimationWay, 0, 0);
    }

    public void DoHorizontalSlide()
    {
        if (Card is null || Card.AnchoredPosition.X == 0)
            return;
        Play(new Sequence()
            .Insert(0, Card.TweenAnchoredX(0, horizontalAnimationDuration).WithEase(horizontalEaseMode))
            .Insert(0, Card.PunchRotation(punchStrength, horizontalAnimationDuration, punchTweenVibrato, punchTweenElasticity)));
    }

    public void ShowAtRest()
    {
        Fade(1);
        Card?.AnchoredPosition = Vector2.Zero;
    }

    public void SetCardInteractionActive(bool active) => questCard?.SetInteractionActive(active);

    private void AssignCard(Node card)
    {
        Card = card;
        questCard = card.Get<SeasonPassQuestCard>();
        card.SetParent(Node, keepWorldPlace: true);
    }

    private void ShowAsNew()
    {
        var card = Card!;
        card.Name = $"Card with Quest {QuestID}";
        Fade(0);
        card.AnchorMin = Vector2.Zero;
        card.AnchorMax = Vector2.One;
        card.Pivot = new Vector2(0, 1);
        card.SizeDelta = Vector2.Zero;
        card.LocalScale = Vector2.One;
        card.AnchoredPosition = Vector2.Zero;
    }

    private void Fade(float alpha)
    {
        if (Card?.Get<CanvasGroup>() is { } group)
            group.Alpha = alpha;
    }

    private void Slide(float y, float alpha, float delay)
    {
        var slide = new Sequence().Insert(delay, Card!.TweenAnchoredY(y, verticalAnimationDuration).WithEase(verticalEaseMode));
        if (Card!.Get<CanvasGroup>() is { } group)
            slide.Insert(delay, group.TweenAlpha(alpha, verticalAnimationDuration).WithEase(verticalEaseMode));
        Play(slide);
    }

    private void Play(Sequence sequence)
    {
        runningTweens++;
        sequence.OnComplete(() => runningTweens--).For(this);
    }
}
