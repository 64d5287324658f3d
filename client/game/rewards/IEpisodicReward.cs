namespace Tessary.Client.Game.Rewards;

/// <summary>A reward that changes over the course of an event.</summary>
public interface IEpisodicReward
{
    IReward Reward { get; }
}
