namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicBoost(int boostPercentage, Relic relic)
{
    /// <summary>Of the relic's good, from all sources together.</summary>
    public int BoostPercentage => boostPercentage;

    public Relic Relic => relic;

    /// <summary>Relics held beyond the start of the current level.</summary>
    public int RelicsCollected { get; set; }

    /// <summary>Relics from the start of the current level to that of the next; 0 on the highest.</summary>
    public int RelicsNeeded { get; set; }

    public int Order => relic.Quality;
}
