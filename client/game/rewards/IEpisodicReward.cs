namespace Tessary.Client.Game.Rewards;

/// <summary>A reward that changes over the course of an event.</summary>
public interface IEpisodicReward
{
    string Id { get; }

    /// <summary>Null until the server has told it.</summary>
    IReward? Reward { get; set; }
}
