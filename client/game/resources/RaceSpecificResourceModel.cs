/*
 * Keeps one table for each race, from template id to the id that stands for it in that race.
 * RaceSpecificResourceStaticDataController supplies the tables through the setter interface, and
 * RaceSpecificMappingDataProvider reads them through the getter. Until the first SetMapping call,
 * Mapping is null and lookups return null.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Resources;

public interface IRaceSpecificResourceModelGetter
{
    /// <summary>Some ids, called templates, stand for a different resource or building in each race.</summary>
    IReadOnlyDictionary<Race, Dictionary<string, string>>? Mapping { get; }

    string? GetRaceSpecificId(Race? race, string template);
}

public interface IRaceSpecificResourceModelSetter
{
    void SetMapping(Dictionary<Race, Dictionary<string, string>> mapping);
}

public sealed class RaceSpecificResourceModel
    : InvalidatableModel, IRaceSpecificResourceModelGetter, IRaceSpecificResourceModelSetter
{
    private Dictionary<Race, Dictionary<string, string>>? mapping;

    public IReadOnlyDictionary<Race, Dictionary<string, string>>? Mapping => mapping;

    /// <summary>
    /// A null race, a race without a table and an unknown template all give null instead of an
    /// exception.
    /// </summary>
    public string? GetRaceSpecificId(Race? race, string template) =>
        race is null ? null : mapping?.GetValueOrDefault(race)?.GetValueOrDefault(template);

    public void SetMapping(Dictionary<Race, Dictionary<string, string>> mapping) => this.mapping = mapping;

    /// <summary>
    /// Empties the dictionary that was handed to SetMapping, so Mapping is then empty, not null.
    /// </summary>
    public override void Invalidate() => mapping?.Clear();
}
