namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The kind of a phase in the growth of an ancient wonder: research, or the insertion of runes.</summary>
public sealed class PhaseType
{
    private static readonly System.Collections.Concurrent.ConcurrentDictionary<string, PhaseType> Types = [];

    public static readonly PhaseType Research = GetPhaseTypeById("research")!, Rune = GetPhaseTypeById("rune")!;

    private readonly string id;

    private PhaseType(string id) => this.id = id;

    public static PhaseType? GetPhaseTypeById(string? id) => id is null ? null : Types.GetOrAdd(id, key => new PhaseType(key));

    public string GetPhaseTypeId() => id;
}
