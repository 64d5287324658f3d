/*
 * Draws one slot from a quest and an icon, and drives two animators, one for the quest's progress
 * and one for the selection. The board calls Setup again whenever the slot's quest changes, and
 * learns of clicks through the event, which passes the slot itself.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>A slot on the quest board. It shows a quest, or is empty.</summary>
public sealed class FellowshipAdventureQuestBoardGridItemMediator : Component
{
    private const string COLLECT_ITEM_STATE = "QuestItemCollection 0";

    [Wired] private readonly Image questImage = null!, background = null!;
    [Wired] private readonly Animator slotAnimator = null!, selectionAnimator = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Text completedCountText = null!;
    [Wired] private readonly Sprite overspillBackground = null!, otherBackground = null!;

    public event Action<FellowshipAdventureQuestBoardGridItemMediator>? Clicked;

    public IQuest? Quest { get; private set; }

    public void Setup(IQuest? quest, Sprite? icon)
    {
        Quest = quest;
        questImage.Sprite = icon;
        questImage.Node.SetActive(icon is not null);
        // Setup runs repeatedly on the same slot. Without this, each run would add a listener and
        // one click would raise the event several times.
        button.RemoveAllListeners();
        button.Clicked += () => Clicked?.Invoke(this);
        if (quest is not null)
        {
            completedCountText.Text = quest.IsOverSpillQuest ? quest.CompletedCountText : "";
            completedCountText.Node.SetActive(quest.IsOverSpillQuest);
            background.Sprite = quest.IsOverSpillQuest ? overspillBackground : otherBackground;
        }

        // Exactly one of these four flags is true. For example, a quest with progress that is not
        // accomplished sets only InProgress, and null sets only EmptySlot.
        slotAnimator.SetBool("EmptySlot", quest is null);
        slotAnimator.SetBool("New", quest is { IsAccomplished: false, HasProgress: false });
        slotAnimator.SetBool("InProgress", quest is { IsAccomplished: false, HasProgress: true });
        slotAnimator.SetBool("Finished", quest is { IsAccomplished: true });
        // A quest update can arrive while the collect animation plays. Leaving out the reset then
        // lets the animation finish.
        if (!slotAnimator.IsIn(COLLECT_ITEM_STATE))
            slotAnimator.SetTrigger("Reset");
    }

    public void SetSelected(bool isSelected)
    {
        selectionAnimator.SetBool("Select", isSelected);
        if (!isSelected)
            selectionAnimator.SetTrigger("Reset");
    }

    public void PlayCollect()
    {
        slotAnimator.SetTrigger("CollectQuestReward");
        slotAnimator.SetTrigger("Reset");
    }
}
