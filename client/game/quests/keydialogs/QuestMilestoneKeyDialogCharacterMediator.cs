/*
 * Keeps the unlocked pages of the running event's story and shows one of them through
 * KeyDialogCharacterView. UpdateView and the milestone signal both lead to UpdateViewInternal,
 * which reloads the pages, selects the newest and may open it. ShowCharacter draws the page at
 * shownKeyDialogIndex, Turn moves that index, and HideCharacter closes the figure. While the
 * figure is active a refresh stops early, so the list and the index stay fixed for the reader.
 */
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Quests.Window;

namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>Shows the pages of an event's story, told by a character. A newly unlocked page opens by itself.</summary>
public sealed class QuestMilestoneKeyDialogCharacterMediator : AbstractQuestPopupContentModule
{
    [Wired] private readonly KeyDialogCharacterView keyDialogCharacterView = null!;

    [Inject] private readonly IQuestMilestoneKeyDialogDataProvider keyDialogs = null!;
    [Inject] private readonly QuestShownSignal.Trigger questShown = null!;
    [Inject] private readonly IQuestModelDataProvider quests = null!;

    private IQuest? currentQuest;
    private List<KeyDialogData>? allUnlockedKeyDialogDatas;
    /// <summary>
    /// The last page found by the latest full refresh; the next refresh compares against it to
    /// detect a new page.
    /// </summary>
    private KeyDialogData? newestPage;
    private int shownKeyDialogIndex;

    public override bool ReplacesQuestGiver => keyDialogCharacterView.Node.ActiveSelf;

    public override void UpdateView(IQuest quest)
    {
        // Must come before the refresh: a figure still active would make UpdateViewInternal return
        // early and leave the former quest's page on screen.
        if (quest.Id != currentQuest?.Id)
            HideCharacter();
        currentQuest = quest;
        UpdateViewInternal();
    }

    public void ShowCharacter()
    {
        // The index is -1 when the list is empty, because a refresh sets it to Count - 1; that
        // case is reported and nothing is drawn.
        if (currentQuest is null || allUnlockedKeyDialogDatas is null
            || shownKeyDialogIndex < 0 || shownKeyDialogIndex >= allUnlockedKeyDialogDatas.Count)
        {
            ErrorTracking.RecordException(
                currentQuest is null ? "KeyDialogCharacterMediatorNullQuest" : "KeyDialogCharacterMediatorOutOfBound",
                $"shownKeyDialogIndex: {shownKeyDialogIndex}, "
                + $"allUnlockedKeyDialogDatas.Count: {allUnlockedKeyDialogDatas?.Count}");
            return;
        }

        if (allUnlockedKeyDialogDatas[shownKeyDialogIndex].Entries is not [var entry, ..])
        {
            HideCharacter();
            return;
        }

        questShown.Fire(currentQuest);
        keyDialogCharacterView.ShowCharacter(
            entry.QuestGiverId, entry.Headline, entry.Description, HideCharacter, shownKeyDialogIndex + 1,
            allUnlockedKeyDialogDatas.Count);
        // Set before the container is called, because ReplacesQuestGiver is derived from this
        // state.
        keyDialogCharacterView.Node.SetActive(true);
        ContainerMediator.ShowCharacter();
    }

    [Inject]
    private void Listen(QuestMilestoneModelUpdatedSignal updated) => Subscribe(updated, UpdateViewInternal);

    private void UpdateViewInternal()
    {
        // Only the quests of an event have a story.
        if (currentQuest?.SubType is null)
            return;
        if (!quests.HasQuest(currentQuest.Id))
        {
            ErrorTracking.Log(
                $"Quest {currentQuest.Id} not found in QuestModel. Likely race condition and replaced next UpdateView call");
            return;
        }

        // The player may still be reading the page that is shown.
        if (keyDialogCharacterView.Node.ActiveSelf)
            return;
        allUnlockedKeyDialogDatas = keyDialogs.GetAllUnlockedKeyDialogDatas();
        if (allUnlockedKeyDialogDatas is not null)
        {
            shownKeyDialogIndex = allUnlockedKeyDialogDatas.Count - 1;
            if (allUnlockedKeyDialogDatas.Count > 1)
                keyDialogCharacterView.SetupPaginationButtons(() => Turn(1), () => Turn(-1));
            else
                keyDialogCharacterView.SetupPaginationButtons(null, null);
        }

        // The newest key dialog, which is a page of the event's story, opens by itself only once.
        var formerPage = newestPage;
        newestPage = keyDialogs.GetLastUnlockedKeyDialog();
        // Opens the page only if it differs from that of the former refresh, the progress equals
        // its key exactly, and the quest's popup has not been opened. With key 5 and a progress of
        // 6, the page stays closed until the player asks for it.
        if (newestPage != formerPage && keyDialogs.IsAtKeyDialogKey() && !currentQuest.WasQuestPopupOpened)
            ShowCharacter();
    }

    private void HideCharacter()
    {
        if (!keyDialogCharacterView.Node.ActiveSelf)
            return;
        keyDialogCharacterView.Node.SetActive(false);
        ContainerMediator.ShowCharacter();
    }

    private void Turn(int pages)
    {
        if (allUnlockedKeyDialogDatas is not { Count: > 0 and var count })
            return;
        // Adding count keeps the sum from going negative, so the pages wrap around. With three
        // pages, going back from index 0 gives (0 - 1 + 3) % 3 = 2, and going forward from 2 gives
        // 0.
        shownKeyDialogIndex = (shownKeyDialogIndex + pages + count) % count;
        ShowCharacter();
    }
}
