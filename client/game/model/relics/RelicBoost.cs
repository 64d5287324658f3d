namespace Tessary.Client.Game.Model.Relics;

public sealed class RelicBoost(Relic relic)
{
    public Relic Relic => relic;

    /// <summary>Relics held beyond the start of the current level.</summary>
    public int RelicsCollected { get; set; }

    /// <summary>Relics from the start of the current level to that of the next.</summary>
    public int RelicsNeeded { get; set; }
}
