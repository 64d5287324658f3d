/*
 * Holds one state of the gift and fixes its end time on the game clock when created.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public sealed class GiftData(bool isCollected, IReadOnlyList<IReward> rewards, int remainingSeconds) : IGiftData
{
    public bool IsCollected => isCollected;
    public IReadOnlyList<IReward> Rewards => rewards;
    public int TimeStamp { get; } = GameClock.TimeSinceStart + remainingSeconds;
}
