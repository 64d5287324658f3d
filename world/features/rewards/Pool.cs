namespace Tessary.World.Features;

/// <summary>Rewards of which chance picks one. No pool may hold another, since the client could not show it.</summary>
internal sealed record Pool(string Id, params (int Percent, Reward Reward)[] Chances)
{
    /// <summary>The pool of a chest, by which the client finds what it may hold.</summary>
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
