using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The chest that fills a little each time the player collects a crafted item.</summary>
public sealed class CraftChestProgress(IDefaultRewardVOConverter converter)
{
    public int CurrentValue { get; set; }

    /// <summary>The possible rewards in the chest, each with its probability.</summary>
    public List<IRewardChance> RewardChances { get; private set; } = [];

    public void Update(ProgressVO vo)
    {
        CurrentValue = vo.currentValue;
        if (vo.rewards is { } chances)
        {
            RewardChances =
            [
                .. from chance in chances
                   let reward = converter.Convert(chance)
                   where reward is not null
                   select new RewardChance(reward, chance.percentage),
            ];
        }
    }
}
