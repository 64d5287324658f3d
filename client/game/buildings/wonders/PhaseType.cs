namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The kind of an ancient wonder's phase. There is only one object for each kind.</summary>
public sealed class PhaseType
{
    private static readonly System.Collections.Concurrent.ConcurrentDictionary<string, PhaseType> Types = [];

    public static readonly PhaseType Research = GetPhaseTypeById("research")!, Rune = GetPhaseTypeById("rune")!;

    private readonly string id;

    private PhaseType(string id) => this.id = id;

    public static PhaseType? GetPhaseTypeById(string? id) => id is null ? null : Types.GetOrAdd(id, key => new PhaseType(key));

    public string GetPhaseTypeId() => id;
}
