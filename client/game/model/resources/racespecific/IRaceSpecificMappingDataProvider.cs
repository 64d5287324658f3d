using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Model.Resources.RaceSpecific;

/// <summary>A template is a neutral id for which each race has a good or a building of its own.</summary>
public interface IRaceSpecificMappingDataProvider
{
    string? GetRaceSpecificId(Race? race, string template);

    /// <summary>Asking before the static data is loaded is reported.</summary>
    bool IsRaceSpecificTemplate(string? resourceId);
}
