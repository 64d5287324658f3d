using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// A reward for finishing a number of quests. The reward is created on first access, because it may need data that load later.
/// </summary>
public sealed class QuestMilestone(int counter, Func<IReward?> resolveReward)
{
    private readonly Lazy<IReward?> reward = new(resolveReward);

    /// <summary>The number of finished quests that the milestone requires.</summary>
    public int Counter { get; set; } = counter;

    /// <summary>Null if the client cannot create the reward from the server's record.</summary>
    public IReward? Reward => reward.Value;
}
