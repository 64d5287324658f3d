/*
 * Lays the quests out in a fixed number of slots and ties the selected slot to the detail texts
 * and the claim popup. UpdateUIWithData builds the board and selects a quest one frame later,
 * while quest signals only refill existing slots. The fields slots, slotsByQuest and selected
 * belong together: BuildSlots resets all three, Fill maintains the lookup, and Select is the way a
 * slot becomes selected. Claiming starts the command and leaves the new quest state to the next
 * update signal.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Quests.Window;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows a board with the adventure's quests, and the details of the selected quest.</summary>
public sealed class FellowshipAdventureQuestBoardMediator : BaseQuestContentMediator
{
    [Wired] private readonly Template slotTemplate = null!;
    [Wired] private readonly Node slotContainer = null!;
    [Wired] private readonly FellowshipAdventureQuestBoardConfirmButton claimPopup = null!;
    [Wired] private readonly Text headerText = null!, speechHeadline = null!, speechText = null!, speechGiver = null!;
    [Wired] private readonly Button helpButton = null!, linkButton = null!;
    [Wired] private readonly string helpScreenKey = "";
    /// <summary>
    /// With these defaults, the slots with index 0 to 3 get the claim popup below them and those
    /// from index 4 on get it above.
    /// </summary>
    [Wired] private readonly int gridItemCount = 16, gridItemBelowConfirmButtonIndex = 4;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;
    [Inject] private readonly CollectQuestCommand collectQuest = null!;

    private readonly List<FellowshipAdventureQuestBoardGridItemMediator> slots = [];
    /// <summary>
    /// Maps a quest's ID to its slot, so that updates and the first selection find the slot without
    /// a search.
    /// </summary>
    private readonly Dictionary<int, FellowshipAdventureQuestBoardGridItemMediator> slotsByQuest = [];
    private readonly SimpleResourcesRewardReceiver resourceRewards = new();
    private FellowshipAdventureQuestBoardGridItemMediator? selected;

    public override void ShowCharacter()
    {
        // Shows no character, because the board needs the space.
    }

    protected override void SetupUI()
    {
        claimPopup.Clicked += Claim;
        helpButton.Node.SetActive(helpScreenKey != "");
        helpButton.Clicked += () => openDialog.Execute(DialogConstants.HelpGeneric, helpScreenKey);
        linkButton.Clicked += () =>
        {
            // The window closes in any case. The map is opened only if the adventure is active and
            // the player is not there already.
            Close();
            if (adventure.IsActive() && gameState.CurrentGameStateId != GameStateId.FellowshipAdventure)
                openGameState.Execute(GameStateId.FellowshipAdventure);
        };
    }

    /// <param name="data">The quest to select first, or null to let the board choose one.</param>
    protected override void UpdateUIWithData(IQuest? data)
    {
        var quests = adventure.GetFellowshipAdventureQuests();
        if (quests.Count == 0)
        {
            ErrorTracking.RecordException(
                "FellowshipAdventureQuestBoardOpenedNoQuests", $"Did not find any quests to show. Opened with data: {data}");
            Close();
            return;
        }

        // A given quest wins, then the first accomplished one, which can be claimed, and then the
        // first in the list.
        var first = data ?? quests.Find(quest => quest.IsAccomplished) ?? quests[0];
        base.UpdateUIWithData(first);
        BuildSlots(quests);
        StartRoutine(SelectNextFrame(first.Id));
    }

    [Inject]
    private void ListenToBoard(QuestsAddedSignal added, QuestsUpdatedSignal updated, SeasonalEventFinishedSignal finished)
    {
        Subscribe(added, RefreshSlots);
        Subscribe(updated, RefreshSlots);
        this.CloseWithEvent(finished, SeasonalEventType.FELLOWSHIP_ADVENTURE);
    }

    private void BuildSlots(List<IQuest> quests)
    {
        slots.ForEach(slot => slot.Node.Destroy());
        slots.Clear();
        slotsByQuest.Clear();
        // The old slots are destroyed, so the selection must not point to one of them. Select
        // would also ignore a click on a slot it still took for the selected one.
        selected = null;
        for (var index = 0; index < gridItemCount; index++)
        {
            var slot = Container.Instantiate<FellowshipAdventureQuestBoardGridItemMediator>(slotTemplate, slotContainer);
            slot.Clicked += Select;
            slots.Add(slot);
            // Past the end of the list this passes null, which gives an empty slot: 10 quests on
            // 16 slots leave 6 empty. Quests beyond the number of slots are not shown.
            Fill(slot, quests.ElementAtOrDefault(index));
        }
    }

    private void Fill(FellowshipAdventureQuestBoardGridItemMediator slot, IQuest? quest)
    {
        slot.Setup(quest, quest is null ? null : questSprites.GetQuestContextIcon(quest));
        if (quest is not null)
            slotsByQuest[quest.Id] = slot;
    }

    private IEnumerator SelectNextFrame(int quest)
    {
        // Waits one frame after the slots have been created. If the quest has no slot, nothing is
        // selected.
        yield return null;
        if (slotsByQuest.GetValueOrDefault(quest) is { } slot)
            Select(slot);
    }

    private void RefreshSlots(List<IQuest> quests)
    {
        // Quest signals may arrive before the board has been built, and then there is nothing to
        // refresh.
        if (slots.Count == 0)
            return;
        foreach (var quest in quests.Where(adventure.IsFellowshipAdventureQuest))
        {
            // A known quest stays in its slot and a new one takes the first empty slot. Because a
            // slot never changes to a different quest here, the lookup stays correct.
            if ((slotsByQuest.GetValueOrDefault(quest.Id) ?? slots.Find(slot => slot.Quest is null)) is { } slot)
                Fill(slot, quest);
            else
                ErrorTracking.RecordException(
                    "NotEnoughGridItemsForQuests", $"Only {slots.Count} which all already show a quest.");
        }

        // The selected quest may have become claimable, or its count may have changed, so the
        // popup is worked out anew.
        if (selected is not null)
            PlaceClaimPopup(selected);
    }

    private void Select(FellowshipAdventureQuestBoardGridItemMediator slot)
    {
        // Empty slots cannot be selected. PlaceClaimPopup depends on this when it takes the slot's
        // quest as not null.
        if (slot == selected || slot.Quest is not { } quest)
            return;
        selected?.SetSelected(false);
        selected = slot;
        PlaceClaimPopup(slot);
        slot.SetSelected(true);
        ShowHeader(quest);
        speechHeadline.Text = quest.Headline ?? "";
        speechText.Text = quest.Description ?? "";
        speechGiver.Text = questGivers.GetQuestGiver(quest.QuestGiverId)?.Name ?? "";
        // Must call the base version. The override in this class would rebuild the board and
        // select again in the next frame, without end.
        base.UpdateUIWithData(quest);
    }

    private void ShowHeader(IQuest quest)
    {
        // Only the first resource reward names the header. Without one, the text stays as it was
        // and the problem is recorded.
        if (resourceRewards.ParseRewardsToList(quest.GetRewards()) is [var first, ..])
            headerText.Text = resources.GetResourceNameForResourceType(first.Type);
        else
            ErrorTracking.RecordException("NoResourcesFoundForQuest", $"Could not find resources for quest: {quest.Id}");
    }

    private void PlaceClaimPopup(FellowshipAdventureQuestBoardGridItemMediator slot)
    {
        var quest = slot.Quest!;
        // Without a completed count the popup stays hidden, even for an accomplished quest. A
        // count of 1 or more is enough by itself, so earlier completions can be claimed while the
        // quest is running again.
        if (quest.CompletedCount is { } count && (quest.IsAccomplished || count >= 1))
        {
            var text = this._("Claim");
            // An overspill quest with a count of 3 reads "Claim (3)"; other quests show the plain
            // word.
            claimPopup.Show(
                slot.Node, slots.IndexOf(slot) >= gridItemBelowConfirmButtonIndex,
                quest.IsOverSpillQuest ? $"{text} ({count})" : text);
        }
        else
        {
            claimPopup.Hide();
        }
    }

    private void Claim()
    {
        if (selected?.Quest is not { } quest)
            return;
        // Hiding the popup first keeps a second click from sending the same claim. RefreshSlots
        // shows it again if the updated quest still has something to collect.
        claimPopup.Hide();
        selected.PlayCollect();
        collectQuest.Execute(quest);
    }
}
