using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Resources;

/// <summary>A template is a neutral id for which each race has a good or a building of its own.</summary>
public interface IRaceSpecificMappingDataProvider
{
    string? GetRaceSpecificId(Race? race, string template);

    /// <summary>Asking before the static data is loaded is reported.</summary>
    bool IsRaceSpecificTemplate(string? resourceId);
}

public sealed class RaceSpecificMappingDataProvider(IRaceSpecificResourceModelGetter model) : IRaceSpecificMappingDataProvider
{
    public string? GetRaceSpecificId(Race? race, string template) => model.GetRaceSpecificId(race, template);

    public bool IsRaceSpecificTemplate(string? resourceId)
    {
        if (string.IsNullOrEmpty(resourceId))
            return false;
        if (model.Mapping is { } mapping)
            return mapping.Values.Any(ids => ids.ContainsKey(resourceId));
        ErrorTracking.RecordException(
            "RaceSpecificModelNotInitialized", "Tried accessing the race specific static data before it was initialized");
        return false;
    }
}
