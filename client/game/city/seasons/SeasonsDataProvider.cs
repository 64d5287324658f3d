namespace Tessary.Client.Game.City.Seasons;

/// <summary>A season in a certain year. The season still runs on its end date.</summary>
public sealed record Season(string Name, DateTime StartDate, DateTime EndDate);

public interface ISeasonsDataProvider
{
    /// <summary>The names of the seasons that run today or begin within sixty days.</summary>
    IReadOnlyCollection<string> GetRelevantSeasons();

    /// <summary>The name of the season that the map shows. Null or empty for the usual look.</summary>
    string? CurrentSeason { get; }
}

public sealed class SeasonsDataProvider(ISeasonsModelGetter model, IDateTimeProvider clock) : ISeasonsDataProvider
{
    private const int RelevantDays = 60;

    public string? CurrentSeason => model.CurrentSeason;

    public IReadOnlyCollection<string> GetRelevantSeasons()
    {
        var today = clock.Today;
        var horizon = today.AddDays(RelevantDays);
        return model.Seasons.Where(season => season.StartDate <= horizon && today <= season.EndDate)
            .Select(season => season.Name).ToHashSet();
    }
}
