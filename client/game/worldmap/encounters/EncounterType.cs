/*
 * Fixed set of types; the private constructor prevents others, so instances can be compared by
 * reference.
 */
namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class EncounterType
{
    public static readonly EncounterType DEFAULT = new("normal"), TOURNAMENT = new("tournament"), SPIRE = new("spire");

    private EncounterType(string name) => Name = name;

    public string Name { get; }
}
