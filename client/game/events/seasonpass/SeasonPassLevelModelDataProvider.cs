using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events.SeasonPass;

public interface ISeasonPassLevelModelDataProvider
{
    /// <summary>The levels of the running season. If there are none, reports an error and returns an empty list.</summary>
    IReadOnlyList<ISeasonPassLevel> GetLevels();
}

public sealed class SeasonPassLevelModelDataProvider(ISeasonPassLevelModelGetter model, ISeasonalEventsModelDataProvider events)
    : ISeasonPassLevelModelDataProvider
{
    public IReadOnlyList<ISeasonPassLevel> GetLevels()
    {
        var season = events.GetActiveSeason();
        if (model.GetLevels(season?.SubType) is { Count: > 0 } levels)
            return levels;
        ErrorTracking.RecordException(
            "NoSeasonPassLevelsFoundException", $"Season: {season?.Name}, {season?.SubType} has no season pass levels");
        return [];
    }
}
