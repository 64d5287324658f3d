using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources;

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
