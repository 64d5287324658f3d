namespace Tessary.World.Features;

/// <summary>A kind of troop. A city counts its troops in its stock, under the base name.</summary>
/// <param name="Weight">How much room one takes in a squad or in training.</param>
/// <param name="Level">From 1 to 3; each adds a third to its strength.</param>
internal sealed record Unit(string BaseName, string Name, string Class, int Weight, string Description, int Level = 1)
{
    private const int PercentPerDrill = 7;

    public string Id => $"{BaseName}_{Level + Drills}";

    /// <summary>How often research has improved it.</summary>
    public int Drills { get; init; }

    /// <summary>The building that trains it, by the key of its design.</summary>
    public string Home { get; init; } = Units.OwnHome;

    /// <summary>In percent of the strength of the city's own troops.</summary>
    public int Strength { get; init; } = 100;

    /// <summary>The name that rewards use. For the city's own troops, it is the same for both peoples.</summary>
    public string Template => Home == Units.OwnHome ? $"unit_{Class}" : BaseName;

    public int HitPoints => Strengthen(Units.HitPointsPerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int Damage => Strengthen(Units.DamagePerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int TrainingSeconds => 20 * Weight;

    public Amounts Costs => new() { [Resources.Supplies] = Strengthen(5 * Weight, Strength) };

    private static int Strengthen(int amount, int percent) => (amount * percent + 50) / 100;
}
