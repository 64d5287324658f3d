using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>A small view of a reward: its icon and amount on a banner that shows its rarity.</summary>
public sealed class TinyRewardView : Component
{
    [Wired] private readonly Image rewardImage = null!, rewardBackground = null!;
    [Wired] private readonly Text rewardText = null!, spriteText = null!;

    public void SetReward(IResourceInfo resourceInfo, IReward reward, ISettings settings)
    {
        rewardText.Text = resourceInfo.Amount.AsAmountTimes();
        spriteText.Text = resourceInfo.SpriteText ?? "";
        spriteText.Color = resourceInfo.SpriteTextColor;
        rewardImage.Sprite = resourceInfo.Sprite;
        rewardBackground.Sprite = settings.GetRarityDefinition(reward.RewardRarity())?.Banner;
    }
}
