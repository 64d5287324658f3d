namespace Tessary.Client.Game.Rewards;

public interface IMilestoneDataProvider
{
    /// <summary>Whether the player has a milestone quest.</summary>
    bool HasMilestone { get; }
}
