namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>An effect that a brew may trigger.</summary>
/// <param name="Chance">The chance that one goblet of the brew triggers the effect, from 0 to 1.</param>
/// <param name="MaxBoost">The greatest strength of the effect. For example, 0.25 means 25 percent.</param>
public readonly record struct PotionEffectForecastEffect(
    string EffectId, string? IconId, int Level, float Chance, float MaxBoost, int MaxDurationSeconds)
    : IComparable<PotionEffectForecastEffect>
{
    public int CompareTo(PotionEffectForecastEffect other) =>
        other.Chance.CompareTo(Chance) is var byChance and not 0 ? byChance : other.Level.CompareTo(Level);
}
