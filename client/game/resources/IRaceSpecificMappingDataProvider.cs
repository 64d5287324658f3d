using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources;

/// <summary>A template is a neutral id for which each race has a good or a building of its own.</summary>
public interface IRaceSpecificMappingDataProvider
{
    string? GetRaceSpecificId(Race? race, string template);

    /// <summary>Asking before the static data is loaded is reported.</summary>
    bool IsRaceSpecificTemplate(string? resourceId);
}
