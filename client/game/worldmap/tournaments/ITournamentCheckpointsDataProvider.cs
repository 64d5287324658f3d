namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Lists are in the order of the points, and empty while no tournament runs.</summary>
public interface ITournamentCheckpointsDataProvider
{
    ITournamentCheckpoint? GetLastCheckpoint();

    /// <summary>The last one that such a score unlocks.</summary>
    ITournamentCheckpoint? GetReachedCheckpoint(int totalScore);

    ITournamentCheckpoint? GetNextCheckpoint(int totalScore);

    IReadOnlyList<ITournamentCheckpoint> GetCheckpoints();

    IReadOnlyList<ITournamentCheckpoint> GetBonusCheckpoints();

    /// <summary>Normal and bonus ones.</summary>
    IReadOnlyList<ITournamentCheckpoint> GetAllCheckpoints();

    /// <summary>The points from the one before it, normal or bonus, to this one.</summary>
    int GetPointsDelta(ITournamentCheckpoint checkpoint);
}
