namespace Tessary.World.Features;

/// <summary>A kind of troop. A city counts its troops in its stock, under the base name.</summary>
/// <param name="Weight">How much room one takes in a squad or in training.</param>
internal sealed record Unit(string BaseName, string Name, string Class, int Weight, string Description)
{
    public string Id => BaseName + "_1";

    public int TrainingSeconds => 60 * Weight;

    public Amounts Costs => new() { [Resources.Supplies] = 5 * Weight };
}
