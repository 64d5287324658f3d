/*
 * Connects the quest signals to the panel's cards and to the images on its handle. Subscriptions
 * start on injection, so the handle follows the quests before the panel is first opened; OnStart
 * then adds the cards for the quests already there. After each quest signal the cards change
 * first, and UpdateProgressIndicator then sets the handle's colour and, while the panel is
 * collapsed, briefly shows an image for new progress or a finished quest.
 */
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Quests.Milestones;
using static Tessary.Client.Game.Hud.SidePanels.SidePanelHandleMediator.HandleImageType;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>The side panel with the player's quests. The panel's handle is green while any quest can be finished.</summary>
public sealed class QuestPanelMediator : AbstractSidePanelContent
{
    private const float SHOW_ICON_TIME = 2;

    [Wired] private readonly QuestPanelContentMediator questPanelContentMediator = null!;
    [Wired] private readonly Sprite blueHandleSprite = null!, greenHandleSprite = null!;

    [Inject] private readonly IQuestModelDataProvider quests = null!;
    [Inject] private readonly MarkQuestAsSeenCommand markQuestAsSeen = null!;
    [Inject] private readonly IMilestoneDataProvider milestones = null!;

    /// <summary>
    /// Prevents the finish image from appearing again at each signal while a quest remains
    /// finished.
    /// </summary>
    private bool hasShownFinishedIndicator;

    public override string? Title => this._("MOBILE_28|Quests");

    /// <summary>
    /// Whether the panel leaves the quest out. The quests of the season pass are shown in a window of their own.
    /// </summary>
    public static bool ShouldFilterQuest(IQuest quest) => quest.Type is "season_pass_daily" or "season_pass_weekly";

    /// <summary>
    /// A signal may have added cards before this runs. They are not doubled, because AddQuestItems
    /// skips ids that already have one.
    /// </summary>
    protected override void OnStart() => questPanelContentMediator.AddQuestItems(FilterQuests(quests.GetQuests()));

    protected override void ClearIndicators()
    {
        HandleMediator?.SetImageActiveState(Changes, false);
        markQuestAsSeen.Execute(quests.GetQuests());
    }

    private static List<IQuest> FilterQuests(IEnumerable<IQuest> all) => [.. all.Where(quest => !ShouldFilterQuest(quest))];

    [Inject]
    private void Listen(
        QuestsAddedSignal added, QuestsUpdatedSignal updated, QuestsRemovedSignal removed, QuestReplacedSignal replaced)
    {
        Subscribe(added, list =>
        {
            questPanelContentMediator.AddQuestItems(FilterQuests(list));
            UpdateProgressIndicator();
        });
        Subscribe(updated, list =>
        {
            questPanelContentMediator.UpdateQuestItems(FilterQuests(list));
            UpdateProgressIndicator();
        });
        // Needs no filter: ids without a card are ignored on removal.
        Subscribe(removed, list =>
        {
            questPanelContentMediator.RemoveQuestItems(list);
            UpdateProgressIndicator();
        });
        Subscribe(replaced, (old, successor) =>
        {
            // No successor means that the quest simply goes away; otherwise its card is reused.
            if (successor is null)
                questPanelContentMediator.RemoveQuestItems([old]);
            else
                questPanelContentMediator.ReplaceQuest(old, successor);
            UpdateProgressIndicator();
        });

        // Updates the handle now, because it is visible from the beginning. `OnStart` runs only when the panel is first opened.
        UpdateProgressIndicator();
    }

    private void UpdateProgressIndicator()
    {
        // Milestone quests have no card in this panel, so a finished one must not turn the handle
        // green.
        var isFinished = quests.GetFinishedQuests().Exists(quest => !milestones.IsMilestoneQuest(quest));
        HandleMediator?.SetHandleSprite(isFinished ? greenHandleSprite : blueHandleSprite);
        // An expanded panel gets the handle colour but no images. hasShownFinishedIndicator keeps
        // its value, so a quest finished meanwhile can still be announced by the first update
        // after collapsing.
        if (IsExpanded)
            return;
        if (isFinished)
        {
            // The finish image appears when the state changes from no finished quest to at least
            // one. A second finished quest does not show it again until the flag has been reset.
            if (!hasShownFinishedIndicator)
            {
                HandleMediator?.SetImageActiveState(Progress, false);
                ShowImage(Finish);
            }
        }
        else if (quests.HasQuestWithNewProgress())
        {
            ShowImage(Progress);
        }

        // Becoming false here arms the finish image for the next finished quest.
        hasShownFinishedIndicator = isFinished;
    }

    /// <summary>
    /// Shows the image for SHOW_ICON_TIME and then replaces it with the Changes image, which stays
    /// until ClearIndicators hides it.
    /// </summary>
    private void ShowImage(SidePanelHandleMediator.HandleImageType image)
    {
        HandleMediator?.SetImageActiveState(image, true);
        GameClock.DelayCall(
            () =>
            {
                // The delayed call is not cancelled on destruction, so it has to check that the
                // panel still exists.
                if (!this.IsAlive())
                    return;
                HandleMediator?.SetImageActiveState(image, false);
                // If the player opened the panel in the meantime, the changes are already in view
                // and need no mark.
                if (!IsExpanded)
                    HandleMediator?.SetImageActiveState(Changes, true);
            },
            SHOW_ICON_TIME);
    }
}
