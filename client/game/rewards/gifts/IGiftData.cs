namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>The free package that the shop offers once per period.</summary>
public interface IGiftData
{
    bool IsCollected { get; }
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The second of the <see cref="GameClock"/> at which the period ends.</summary>
    int TimeStamp { get; }
}
