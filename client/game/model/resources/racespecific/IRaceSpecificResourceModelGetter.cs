using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Model.Resources.RaceSpecific;

public interface IRaceSpecificResourceModelGetter
{
    /// <summary>By race, from the neutral id to that race's own. Null until the static data is loaded.</summary>
    IReadOnlyDictionary<Race, Dictionary<string, string>>? Mapping { get; }

    string? GetRaceSpecificId(Race? race, string template);
}
