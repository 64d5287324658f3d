namespace Tessary.World.Features;

/// <summary>A kind of troop. A city's stock contains the number of these troops, under their <see cref="BaseName"/>.</summary>
/// <param name="Weight">How much room one soldier takes in a squad or in training.</param>
/// <param name="Level">From 1 to 3. Higher levels are stronger.</param>
internal sealed record Unit(string BaseName, string Name, string Class, int Weight, string Description, int Level = 1)
{
    private const int PercentPerDrill = 7;

    public string Id => $"{BaseName}_{Level + Drills}";

    /// <summary>How often research has improved these troops.</summary>
    public int Drills { get; init; }

    /// <summary>The building that trains these troops, by the key of its design.</summary>
    public string Home { get; init; } = Units.OwnHome;

    /// <summary>The strength in percent, compared with the troops that the barracks train.</summary>
    public int Strength { get; init; } = 100;

    /// <summary>
    /// The name by which rewards refer to these troops. Troops of the barracks have the same name for humans and elves.
    /// </summary>
    public string Template => Home == Units.OwnHome ? $"unit_{Class}" : BaseName;

    public int HitPoints => Strengthen(Units.HitPointsPerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int Damage => Strengthen(Units.DamagePerWeight * Weight * (Level + 2) / 3, Strength + PercentPerDrill * Drills);

    public int TrainingSeconds => 20 * Weight;

    public Amounts Costs => new() { [Resources.Supplies] = Strengthen(5 * Weight, Strength) };

    private static int Strengthen(int amount, int percent) => (amount * percent + 50) / 100;
}
