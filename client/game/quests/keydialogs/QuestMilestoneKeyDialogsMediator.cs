/*
 * Places a marker on the milestone bar for each story page with a key above zero, and controls the
 * button that opens the story. UpdateView works out whether a page is reached and which counter it
 * shows, then Mark creates three elements at one position, one under each parent node. The
 * milestone signal repeats the update for the stored quest.
 */
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Quests.Window;

namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>
/// Marks each page of the event's story on the milestone bar. Must be updated after <see cref="QuestMilestonesMediator"/>, which
/// removes all markers.
/// </summary>
public sealed class QuestMilestoneKeyDialogsMediator : AbstractQuestPopupContentModule
{
    /// <summary>
    /// Subtracted from the child count to get the index of the second last child: with 5 children,
    /// index 3.
    /// </summary>
    private const int COUNT_TO_SECOND_LAST_OFFSET = 2;

    [Wired] private readonly Node minimizedMarkers = null!, maximizedMarkers = null!, claimableMarkers = null!;
    [Wired] private readonly Template keyDialogMarkerTemplate = null!;
    [Wired] private readonly QuestMilestoneBarElementCreator elementCreator = null!;
    [Wired] private readonly QuestMilestoneKeyDialogCharacterMediator characterMediator = null!;
    [Wired] private readonly Button openKeyDialogButton = null!;

    [Inject] private readonly IQuestMilestoneKeyDialogDataProvider keyDialogs = null!;
    [Inject] private readonly IQuestMilestoneDataProvider milestones = null!;

    private IQuest? currentQuest;

    public override void UpdateView(IQuest quest)
    {
        currentQuest = quest;

        // Quests that do not belong to an event use the same window while they wait.
        var keyDialog = quest.SubType is null ? null : keyDialogs.GetKeyDialog();
        openKeyDialogButton.Node.SetActive(keyDialog is not null);
        if (keyDialog is null)
            return;
        // A story whose pages are all still locked shows the button but disables it.
        openKeyDialogButton.Interactable = keyDialogs.GetLastUnlockedKeyDialog() is not null;
        // UpdateView runs repeatedly and adds a handler each time; without this, one click would
        // open the page several times.
        openKeyDialogButton.RemoveAllListeners();
        openKeyDialogButton.Clicked += characterMediator.ShowCharacter;

        var raw = milestones.GetRawProgress();
        var isPreviousReached = false;
        foreach (var (index, data) in keyDialog.KeyDialogDatas.Index())
        {
            // Skips pages whose key is zero, negative or not a number. A skipped page leaves
            // isPreviousReached as it was.
            if (data.Progress is not (> 0 and var key))
                continue;
            var isReached = raw >= key;
            // With keys 0, 5 and 10 and a progress of 3, index 1 qualifies by its position and
            // reads "3/5", while the last marker reads "10". With a progress of 7 they read "5"
            // and "7/10".
            var isNext = !isReached && (index == 1 || isPreviousReached);
            Mark(key, isReached, isNext ? $"{raw}/{key}" : $"{key}");
            isPreviousReached = isReached;
        }
    }

    [Inject]
    private void Listen(QuestMilestoneModelUpdatedSignal updated) => Subscribe(updated, () =>
    {
        if (currentQuest is not null)
            UpdateView(currentQuest);
    });

    private void Mark(int key, bool isReached, string counterText)
    {
        // UpdateView stores the quest before it calls Mark, so currentQuest is not null here.
        var position = milestones.GetNormalizedProgress(key, currentQuest!.SubType);
        elementCreator.AddMarker(position);
        Create(claimableMarkers, isMaximized: false);
        Create(minimizedMarkers, isMaximized: false);
        Create(maximizedMarkers, isMaximized: true);

        // Keeps the button for collecting a reward in front of the new marker.
        if (claimableMarkers.Children.Count >= COUNT_TO_SECOND_LAST_OFFSET)
            claimableMarkers.Children[^1].SiblingIndex = claimableMarkers.Children.Count - COUNT_TO_SECOND_LAST_OFFSET;

        void Create(Node parent, bool isMaximized) => elementCreator
            .CreateElement<QuestMilestoneKeyDialogMarker>(keyDialogMarkerTemplate, parent, position)
            .Setup(isReached, isMaximized, counterText);
    }
}
