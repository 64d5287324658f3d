using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

public interface IRewardTooltipConfigFactory
{
    /// <summary>None for a kind of reward that has no tooltip; for a bundle of resources that of the last.</summary>
    ITooltipConfig? GetRewardTooltipConfig(IReward reward);

    ITooltipConfig GetBuildingRewardTooltipData(ICityEntityConfig? cityEntityConfig);
}
