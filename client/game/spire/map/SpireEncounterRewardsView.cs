/*
 * Builds the contents of the rewards window for SpireEncounterRewardsMediator. Each call of
 * AddRewardView makes one more RewardView from the template inside the container, while the chest
 * picture and the description are single elements that are overwritten.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireEncounterRewardsView : Component
{
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;
    [Wired] private readonly Image chestImage = null!;
    [Wired] private readonly Text description = null!;

    [Inject] private readonly Container container = null!;

    public void AddRewardView(IRewardChance rewardChance, IRewardInfo rewardInfo)
    {
        var view = container.Instantiate<RewardView>(rewardTemplate, rewardsContainer);
        view.SetRewardChance(rewardChance.Percentage);
        view.SetTooltip(rewardChance.Reward);
        view.SetReward(rewardInfo);
    }

    public void SetChestSprite(Sprite? sprite) => chestImage.Sprite = sprite;

    public void SetDescription(string text)
    {
        // Empty text hides the whole node. The map and the encounter window both open the rewards
        // with empty text.
        description.Node.SetActive(text != "");
        description.Text = text;
    }
}
