using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Shop.Window;

public sealed class CashShopResourceInfoSlot : Component
{
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text amountText = null!, nameText = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;

    public void SetReward(IReward reward, IResourceInfo info)
    {
        resourceImage.Sprite = info.Sprite;
        amountText.Text = info.InfoText ?? "";
        nameText.Text = info.Name ?? "";
        rewardTooltip.SetReward(reward);
    }
}
