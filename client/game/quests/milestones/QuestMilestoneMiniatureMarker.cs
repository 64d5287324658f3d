/*
 * Shows a milestone as just a reward icon with an optional checkmark.
 */
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Quests.Milestones;

public sealed class QuestMilestoneMiniatureMarker : QuestMilestoneBarElement
{
    [Wired] private readonly Image rewardImage = null!;
    [Wired] private readonly Node checkmark = null!;

    public void Setup(IRewardInfo rewardInfo, bool shouldShowCheckmark)
    {
        // Prefers the upper icon and falls back to the general one if that is null.
        rewardImage.Sprite = rewardInfo.GetUpperIcon() ?? rewardInfo.GetIcon();
        checkmark.SetActive(shouldShowCheckmark);
    }
}
