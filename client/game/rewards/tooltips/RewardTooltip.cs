using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>A tooltip for any reward. The tooltip is hidden while it has no content.</summary>
public class RewardTooltip : ConfiguredTooltip
{
    [field: Inject]
    protected virtual IRewardTooltipConfigFactory RewardTooltipConfigFactory { get; } = null!;

    /// <summary>If there is no tooltip for the reward, this reports an error and changes nothing.</summary>
    public void SetReward(IReward reward)
    {
        if (RewardTooltipConfigFactory.GetRewardTooltipConfig(reward) is { } config)
        {
            SetTooltipConfig(config);
            return;
        }

        ErrorTracking.RecordException(
            "NoTooltipConfig",
            $"Unable to load tooltip config for reward {reward.GetType()}, Internaltype: {reward.InternalType()}, "
            + $"Type: {reward.Type}, Rarity: {reward.RewardRarity()}");
    }

    public override void SetTooltipConfig(ITooltipConfig? tooltipConfig)
    {
        base.SetTooltipConfig(tooltipConfig);
        Node.SetActive(tooltipConfig is not null);
    }
}
