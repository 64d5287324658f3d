namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Compared by identity.</summary>
public sealed class EncounterType
{
    public static readonly EncounterType DEFAULT = new("normal"), TOURNAMENT = new("tournament"), SPIRE = new("spire");

    private EncounterType(string name) => Name = name;

    public string Name { get; }
}
