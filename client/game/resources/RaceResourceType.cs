namespace Tessary.Client.Game.Resources;

/// <summary>An icon that each race has its own picture of.</summary>
public sealed record RaceResourceType(string Name)
{
    public static readonly RaceResourceType POPULATION = new("population"), WORKER = new("builder");
}
