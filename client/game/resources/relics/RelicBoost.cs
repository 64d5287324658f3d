namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicBoost(int boostPercentage, Relic relic)
{
    /// <summary>Includes all city-wide production boosts, not only the boost from relics.</summary>
    public int BoostPercentage => boostPercentage;

    public Relic Relic => relic;

    /// <summary>How many more relics the player has than the current boost level requires.</summary>
    public int RelicsCollected { get; set; }

    /// <summary>How many relics lead from the current boost level to the next one. 0 at the highest level.</summary>
    public int RelicsNeeded { get; set; }

    public int Order => relic.Quality;
}
