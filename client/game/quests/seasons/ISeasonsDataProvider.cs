namespace Tessary.Client.Game.Quests.Seasons;

public interface ISeasonsDataProvider
{
    /// <summary>The names of the seasons that run today or begin within sixty days.</summary>
    IReadOnlyCollection<string> GetRelevantSeasons();

    /// <summary>What the map is dressed for, as the server says; null or empty for nothing special.</summary>
    string? CurrentSeason { get; }
}
