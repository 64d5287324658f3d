/*
 * Keeps one card per quest id and places it in the ordinary or the event container. The owner
 * adds, updates, removes and replaces quests through the public methods, which also refresh the
 * surrounding containers where needed. A call every second updates the timers of waiting quests
 * and, when a wait ends, redraws the card and requests fresh quest data.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>Shows cards for the player's quests, with ordinary quests above event quests.</summary>
public sealed class QuestPanelContentMediator : SceneObjectWithSignalSubscriber
{
    private static readonly string[] SeasonStates = ["running", "new"];

    [Wired] private readonly Template cardTemplate = null!;
    [Wired] private readonly Node questItemContainer = null!, eventItemContainer = null!, eventContainer = null!;
    [Wired] private readonly Node fellowshipQuestsAccessPoint = null!, seasonPassAccessPoint = null!, noQuests = null!;

    [Inject] private readonly ISeasonalEventsModelDataProvider seasonalEvents = null!;
    [Inject] private readonly IQuestModelDataProvider quests = null!;
    [Inject] private readonly IMilestoneDataProvider milestones = null!;
    [Inject] private readonly RequestQuestUpdatesCommand requestQuestUpdates = null!;
    [Inject] private readonly IFellowshipAdventureDataProvider adventures = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    private readonly Dictionary<int, QuestItemView> questItems = [];
    /// <summary>
    /// Ids last seen waiting. An id found here whose quest no longer waits marks the moment the
    /// wait ended.
    /// </summary>
    private readonly HashSet<int> waitingQuests = [];
    private DelayedCall? waitingQuestUpdateCall;

    public void AddQuestItems(IEnumerable<IQuest> added)
    {
        // Where filters lazily, one quest at a time, so a second quest with the same id in this
        // batch is skipped as well: its card is already in questItems.
        foreach (var quest in added.Where(quest => !IsFilteredFromView(quest)))
        {
            var container = seasonalEvents.IsSeasonalEventQuest(quest) ? eventItemContainer : questItemContainer;
            var card = questItems[quest.Id] = Container.Instantiate<QuestItemView>(cardTemplate, container);
            if (BuildDefines.IsNewUIAutomationActive)
                card.Node.Name = $"{quest.Id}";
            card.Init(quest);
        }

        // Fills in the timers of new waiting cards now rather than at the next tick.
        UpdateWaitingQuestViews();
        UpdateEventQuestVisibility();
    }

    public void UpdateQuestItems(IEnumerable<IQuest> updated)
    {
        // Quests without a card, such as filtered ones, are ignored.
        foreach (var quest in updated)
            questItems.GetValueOrDefault(quest.Id)?.UpdateView(quest);
        UpdateWaitingQuestViews();
        UpdateEventQuestVisibility();
    }

    public void RemoveQuestItems(IEnumerable<IQuest> removed)
    {
        foreach (var quest in removed)
        {
            if (questItems.Remove(quest.Id, out var card))
                card.Node.Destroy();
        }

        UpdateEventQuestVisibility();
    }

    /// <summary>
    /// Keeps the card, and with it the place in the panel, and files it under the successor's id.
    /// If the replaced quest has no card, none is made for the successor.
    /// </summary>
    public void ReplaceQuest(IQuest replaced, IQuest successor)
    {
        if (!questItems.Remove(replaced.Id, out var card))
            return;
        questItems[successor.Id] = card;
        card.Init(successor);
    }

    protected override void OnStart()
    {
        waitingQuestUpdateCall = GameClock.OneSecondCall(UpdateWaitingQuestViews);
        UpdateEventQuestVisibility();
    }

    protected override void OnDestroy()
    {
        // The repeating call would otherwise go on working with destroyed cards.
        GameClock.RemoveDelayedCall(waitingQuestUpdateCall);
        base.OnDestroy();
    }

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal eventsUpdated) => Subscribe(eventsUpdated, UpdateEventQuestVisibility);

    /// <summary>
    /// Milestone and fellowship adventure quests get no card here. The check for an existing id
    /// makes adding the same quest twice harmless.
    /// </summary>
    private bool IsFilteredFromView(IQuest quest) => questItems.ContainsKey(quest.Id) || milestones.IsMilestoneQuest(quest)
        || adventures.IsFellowshipAdventureQuest(quest);

    private void UpdateWaitingQuestViews()
    {
        var hasEnded = false;
        foreach (var (id, card) in questItems)
        {
            if (quests.GetQuest(id) is not { } quest)
                continue;
            if (quest.IsWaitingForUnlock)
            {
                waitingQuests.Add(id);
                // Drops fractions and stops at zero: 59.9 seconds left gives 59, and a time 3
                // seconds past gives 0.
                card.UpdateWaitingQuestTimer(Math.Max(0, (int)(quest.WaitingTimeOver - GameClock.UtcNow).TotalSeconds));
            }
            else if (waitingQuests.Remove(id))
            {
                card.UpdateView(quest);
                hasEnded = true;
            }
        }

        // Sends one request however many waits ended. It stays outside the loop because a change
        // to questItems during the enumeration would throw.
        if (hasEnded)
            requestQuestUpdates.Execute();
    }

    private void UpdateEventQuestVisibility()
    {
        var all = quests.GetQuests();
        fellowshipQuestsAccessPoint.SetActive(adventures.AreFellowshipAdventureQuestsRunning());
        seasonPassAccessPoint.SetActive(
            seasonalEvents.GetSeasonalEventByTypeAndStates(SeasonalEventType.SEASON_PASS, SeasonStates) is not null);
        // Looks at the quests in the model, not at the cards, since fellowship adventure quests
        // have no card but still need the container for their access point. An active season is
        // enough too.
        eventContainer.SetActive(
            all.Exists(quest => adventures.IsFellowshipAdventureQuest(quest) || seasonalEvents.IsSeasonalEventQuest(quest))
            || seasonPass.GetActiveSeason() is not null);
        // Counts cards, so this can show although the model holds quests that were filtered out.
        noQuests.SetActive(questItems.Count == 0);
    }
}
