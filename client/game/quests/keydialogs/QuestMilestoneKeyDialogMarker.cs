using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>
/// A marker on the milestones' bar. When the player's progress reaches the marker, a new page of the event's story is unlocked.
/// </summary>
public sealed class QuestMilestoneKeyDialogMarker : QuestMilestoneBarElement
{
    [Wired] private readonly Node reached = null!, unreached = null!, maximizedReached = null!, maximizedUnreached = null!;
    [Wired] private readonly List<Text> amountTexts = null!;

    public void Setup(bool isReached, bool shouldShowMaximized, string counterText)
    {
        reached.SetActive(isReached && !shouldShowMaximized);
        unreached.SetActive(!isReached && !shouldShowMaximized);
        maximizedReached.SetActive(isReached && shouldShowMaximized);
        maximizedUnreached.SetActive(!isReached && shouldShowMaximized);
        amountTexts.ForEach(text => text.Text = counterText);
    }
}
