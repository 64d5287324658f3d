namespace Tessary.World.Features;

/// <summary>A kind of troop. A city counts its troops in its stock, under the base name.</summary>
/// <param name="Weight">How much room one takes in a squad or in training.</param>
/// <param name="Level">From 1 to 3; each adds a third to its strength.</param>
internal sealed record Unit(string BaseName, string Name, string Class, int Weight, string Description, int Level = 1)
{
    public string Id => $"{BaseName}_{Level}";

    public int HitPoints => Units.HitPointsPerWeight * Weight * (Level + 2) / 3;

    public int Damage => Units.DamagePerWeight * Weight * (Level + 2) / 3;

    public int TrainingSeconds => 60 * Weight;

    public Amounts Costs => new() { [Resources.Supplies] = 5 * Weight };
}
