/*
 * Pairs a fixed id with a reward that can be replaced later.
 */
namespace Tessary.Client.Game.Rewards;

public sealed class EpisodicReward(string id) : IEpisodicReward
{
    public string Id => id;

    public IReward? Reward { get; set; }
}
