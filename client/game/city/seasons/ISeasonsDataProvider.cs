namespace Tessary.Client.Game.City.Seasons;

public interface ISeasonsDataProvider
{
    /// <summary>The names of the seasons that run today or begin within sixty days.</summary>
    IReadOnlyCollection<string> GetRelevantSeasons();

    /// <summary>What the map is dressed for, as the server says; null or empty for nothing special.</summary>
    string? CurrentSeason { get; }
}
