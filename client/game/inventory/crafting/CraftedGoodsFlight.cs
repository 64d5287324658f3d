/*
 * Reacts to the signal for collected crafted items by converting the records into rewards and
 * launching a blimp that carries the icon and lower text of a reward with goods. If no reward
 * contains goods, or no display information can be made for it, nothing flies.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Shows how crafted goods fly away when the player collects them.</summary>
public sealed class CraftedGoodsFlight : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template flyingBlimpTemplate = null!;
    [Wired] private readonly Node itemImage = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IRewardVOConverter converter = null!;
    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    [Inject]
    private void Initialize(CraftedItemsCollectedSignal collected) => Subscribe(collected, OnCollected);

    private void OnCollected(List<RewardVO> records)
    {
        // Find returns the first match, so one collection launches at most one blimp, even with
        // several rewards of goods.
        if (converter.ConvertRewards(records).Find(HasGoods) is not { } crafted
            || rewardInfos.ConvertToRewardInfo(crafted) is not { } info)
            return;
        fly.Execute(new UIFlyingBlimpParameter(flyingBlimpTemplate, itemImage)
        {
            IconSprite = info.GetIcon(),
            BlimpText = info.GetLowerText(),
        });
    }

    /// <summary>
    /// One resource type from the set of sentient goods is enough for a reward to count.
    /// </summary>
    private bool HasGoods(IReward reward) => new SimpleResourcesRewardReceiver().ParseReward(reward)
        .Ids.Any(type => resources.IsResourceInResourceSet(type, ResourceSetId.SENTIENT_GOODS));
}
