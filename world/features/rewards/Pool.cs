namespace Tessary.World.Features;

/// <summary>A list of rewards, of which one is chosen at random. A pool must not contain other pools.</summary>
internal sealed record Pool(string Id, params (int Percent, Reward Reward)[] Chances)
{
    /// <summary>The rewards that a chest can contain. The client finds this pool by its name.</summary>
    public static Pool OfChest(string chest, params (int Percent, Reward Reward)[] chances) =>
        new("reward_pool_" + chest, chances);

    public Reward Draw(Random chance)
    {
        var lot = chance.Next(Chances.Sum(each => each.Percent));
        foreach (var (percent, reward) in Chances)
        {
            lot -= percent;
            if (lot < 0)
                return reward;
        }

        throw new InvalidOperationException($"The pool {Id} is empty.");
    }
}
