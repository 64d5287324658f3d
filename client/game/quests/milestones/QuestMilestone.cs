using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>The reward is made when it is first read, since it may need tables that load later.</summary>
public sealed class QuestMilestone(int counter, Func<IReward?> resolveReward)
{
    private readonly Lazy<IReward?> reward = new(resolveReward);

    /// <summary>How many finished quests reach it.</summary>
    public int Counter { get; set; } = counter;

    /// <summary>Null, after a report, if this client does not know the reward.</summary>
    public IReward? Reward => reward.Value;
}
