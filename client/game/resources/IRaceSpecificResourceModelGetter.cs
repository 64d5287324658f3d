using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources;

public interface IRaceSpecificResourceModelGetter
{
    /// <summary>By race, from the neutral id to that race's own. Null until the static data is loaded.</summary>
    IReadOnlyDictionary<Race, Dictionary<string, string>>? Mapping { get; }

    string? GetRaceSpecificId(Race? race, string template);
}
