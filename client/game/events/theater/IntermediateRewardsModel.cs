/*
 * Keeps the intermediate rewards in memory, with one interface for reading them and another for
 * replacing them.
 */
namespace Tessary.Client.Game.Events.Theater;

public interface IIntermediateRewardsModel
{
    IReadOnlyList<IIntermediateReward> GetRewards();
}

public interface IIntermediateRewardsModelSetter
{
    void SetRewards(List<IIntermediateReward> rewards);
}

public sealed class IntermediateRewardsModel : InvalidatableModel, IIntermediateRewardsModel, IIntermediateRewardsModelSetter
{
    private List<IIntermediateReward> intermediateRewards = [];

    public IReadOnlyList<IIntermediateReward> GetRewards() => intermediateRewards;

    /// <summary>
    /// Stores the caller's list itself, not a copy, so later changes to that list would be visible
    /// to readers.
    /// </summary>
    public void SetRewards(List<IIntermediateReward> rewards) => intermediateRewards = rewards;

    /// <summary>
    /// Assigns a new list instead of clearing the old one, so a list that a reader already holds
    /// keeps its entries.
    /// </summary>
    public override void Invalidate() => intermediateRewards = [];
}
