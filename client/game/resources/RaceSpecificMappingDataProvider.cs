using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Resources;

/// <summary>Resolves templates. A template is an id that stands for a different resource or building in each race.</summary>
public interface IRaceSpecificMappingDataProvider
{
    string? GetRaceSpecificId(Race? race, string template);

    /// <summary>Reports an error and returns false if the static data is not loaded yet.</summary>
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
