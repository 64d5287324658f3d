namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>An effect that a brew may trigger. They sort by their chance and then by their level, the highest first.</summary>
/// <param name="Chance">Of each goblet, from 0 to 1.</param>
/// <param name="MaxBoost">A fraction.</param>
public readonly record struct PotionEffectForecastEffect(
    string EffectId, string? IconId, int Level, float Chance, float MaxBoost, int MaxDurationSeconds)
    : IComparable<PotionEffectForecastEffect>
{
    public int CompareTo(PotionEffectForecastEffect other) =>
        other.Chance.CompareTo(Chance) is var byChance and not 0 ? byChance : other.Level.CompareTo(Level);
}
