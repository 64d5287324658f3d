namespace Tessary.Client.Game.Rewards;

public interface ISeasonsDataProvider
{
    /// <summary>Empty between seasons.</summary>
    string CurrentSeason { get; }

    /// <summary>The names of the seasons that run today or begin within sixty days.</summary>
    IReadOnlyCollection<string> GetRelevantSeasons();
}
