namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Each list is sorted by the points, which are its keys. None before it was set for the first time.</summary>
public interface ITournamentCheckpointsModel
{
    SortedList<int, ITournamentCheckpoint>? GetNormalCheckpoints();

    SortedList<int, ITournamentCheckpoint>? GetBonusCheckpoints();

    /// <summary>A bonus checkpoint takes the place of a normal one with the same points.</summary>
    SortedList<int, ITournamentCheckpoint>? GetAllCheckpoints();
}
