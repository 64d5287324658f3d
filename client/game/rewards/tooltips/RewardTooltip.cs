using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Explains any kind of reward. Its node shows only while it has a configuration, so give it one of its own.</summary>
public class RewardTooltip : ConfiguredTooltip
{
    [field: Inject]
    protected virtual IRewardTooltipConfigFactory RewardTooltipConfigFactory { get; } = null!;

    /// <summary>A reward that nothing explains is recorded and changes nothing.</summary>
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
