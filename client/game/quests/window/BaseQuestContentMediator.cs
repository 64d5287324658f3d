/*
 * Passes one quest to the window's modules, speech bubble and character view. UpdateUIWithData
 * does the full setup for new data or a successor quest, while OnQuestsUpdated just swaps in the
 * newer quest object and refreshes the modules. The speech bubble opens through a delayed call
 * that repeats until the window's animation is over, and that call must be removed when the quest
 * changes or the content is destroyed.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>Shows a quest, and the quest giver beside the window.</summary>
public class BaseQuestContentMediator : AbstractContent<IQuest>
{
    private const float BubbleDelay = 0.5f;

    [Wired] private readonly BlockingSpinner blockingSpinner = null!;
    [Wired] private readonly List<AbstractQuestPopupContentModule> contentModules = null!;
    [Wired] private readonly QuestSpeechBubbleTooltip? speechBubbleTooltip;

    [Inject] private readonly ICharacterView characterView = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;

    /// <summary>
    /// The pending call to Speak. Keeping it up to date, also when Speak schedules itself again, is
    /// what makes cancelling possible.
    /// </summary>
    private DelayedCall? delayedTooltipOpening;

    public IQuest DisplayedQuest { get; private set; } = null!;

    /// <summary>
    /// One instance for the content's whole life, refilled for each new quest.
    /// </summary>
    public QuestRewards Rewards { get; } = new();

    /// <summary>Shows the quest giver, unless a part of the window shows another figure in the same place.</summary>
    public virtual void ShowCharacter()
    {
        if (contentModules.Exists(module => module.ReplacesQuestGiver))
            characterView.HideCharacter();
        else
            characterView.ShowCharacterInDialog(DisplayedQuest, CharacterAlignment.Left, true, ParentMediator!.DialogData);
    }

    protected override void UpdateUIWithData(IQuest data)
    {
        // DisplayedQuest comes first because the steps below read it. Rewards are set before the
        // modules update, so a module that reads them through ContainerMediator finds those of the
        // new quest.
        DisplayedQuest = data;
        SetSpeechBubble();
        Rewards.Set(data.GetRewards());
        UpdateModules();
        ShowCharacter();
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(delayedTooltipOpening);
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        DialogOpenedSignal opened, DialogClosedSignal closed, QuestReplacedSignal replaced, QuestsAddedSignal added,
        QuestsUpdatedSignal updated, QuestModelNextRepeatableQuestRequestedSignal nextRequested)
    {
        CharacterInWindow.Follow(
            this, opened, closed,
            () =>
            {
                // Signals can arrive before the first data, when DisplayedQuest is still null.
                if (DisplayedQuest is not null)
                    ShowCharacter();
            },
            characterView, () => GameClock.RemoveDelayedCall(delayedTooltipOpening));
        Subscribe(added, OnQuestsUpdated);
        Subscribe(updated, OnQuestsUpdated);
        Subscribe(nextRequested, blockingSpinner.Node.SetActive);
        Subscribe(replaced, (old, successor) =>
        {
            // Ignores replacements of other quests. Without a successor the window keeps showing
            // the old quest.
            if (successor is null || DisplayedQuest?.Id != old.Id)
                return;
            UpdateUIWithData(successor);
            // The successor's content may need a different size, so the window is fitted after the
            // modules have updated.
            ParentMediator!.FitToContent();
        });
    }

    private void SetSpeechBubble()
    {
        if (speechBubbleTooltip is null)
            return;
        speechBubbleTooltip.SetParam(new QuestSpeechBubbleParams(
            DisplayedQuest.Headline ?? "", DisplayedQuest.Description ?? "",
            questGivers.GetQuestGiver(DisplayedQuest.QuestGiverId)?.Name));
        // Cancels a bubble still pending for the previous quest, which might otherwise open for
        // this one. The text is set in any case, but the bubble opens unasked just for a quest
        // opened for the first time.
        GameClock.RemoveDelayedCall(delayedTooltipOpening);
        if (DisplayedQuest.IsOpenedForFirstTime)
            delayedTooltipOpening = GameClock.DelayCall(Speak, BubbleDelay);
    }

    /// <summary>
    /// Opens the speech bubble after the window has finished opening, because the bubble does not move with the window.
    /// </summary>
    private void Speak()
    {
        if (ParentMediator is { DialogData.FinishedAnimating: true })
            speechBubbleTooltip!.ShowUnasked();
        else
            delayedTooltipOpening = GameClock.DelayCall(Speak, BubbleDelay);
    }

    private void UpdateModules()
    {
        foreach (var module in contentModules)
        {
            // Set before UpdateView, since modules may use the container while they draw.
            module.ContainerMediator = this;
            module.UpdateView(DisplayedQuest);
        }
    }

    /// <summary>
    /// Matches by id, because an update may bring a new object for the same quest. Rewards, speech
    /// bubble and character are left alone, so a progress update does not start the bubble again.
    /// </summary>
    private void OnQuestsUpdated(List<IQuest> quests)
    {
        if (DisplayedQuest is null || quests.Find(quest => quest.Id == DisplayedQuest.Id) is not { } current)
            return;
        DisplayedQuest = current;
        UpdateModules();
    }
}
