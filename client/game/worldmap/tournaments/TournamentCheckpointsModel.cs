/*
 * Stores the normal and the bonus checkpoints and merges them on demand. The merged list is built
 * at the first GetAllCheckpoints call and kept until a setter or Invalidate drops it. Both lists
 * must have been set before merging; until then an error is recorded and null is returned.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The checkpoints of the tournament, with their points as keys. A list is null until it has been set.</summary>
public interface ITournamentCheckpointsModel
{
    SortedList<int, ITournamentCheckpoint>? GetNormalCheckpoints();

    SortedList<int, ITournamentCheckpoint>? GetBonusCheckpoints();

    /// <summary>Combines both lists. If two checkpoints have equal points, only the bonus checkpoint is kept.</summary>
    SortedList<int, ITournamentCheckpoint>? GetAllCheckpoints();
}

public interface ITournamentCheckpointsModelSetter
{
    void SetCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);

    void SetBonusCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);
}

public sealed class TournamentCheckpointsModel
    : InvalidatableModel, ITournamentCheckpointsModel, ITournamentCheckpointsModelSetter
{
    /// <summary>
    /// The third is a cache of the other two; null means that it must be built again. Any new
    /// method that changes one of the lists has to reset it.
    /// </summary>
    private SortedList<int, ITournamentCheckpoint>? checkpoints, bonusCheckpoints, allCheckpoints;

    public SortedList<int, ITournamentCheckpoint>? GetNormalCheckpoints() => checkpoints;

    public SortedList<int, ITournamentCheckpoint>? GetBonusCheckpoints() => bonusCheckpoints;

    public SortedList<int, ITournamentCheckpoint>? GetAllCheckpoints()
    {
        if (checkpoints is null || bonusCheckpoints is null)
        {
            ErrorTracking.RecordException(
                "AllCheckpointsException", "Attempting to retrieve all checkpoints before all checkpoints are loaded.");
            return null;
        }

        if (allCheckpoints is not null)
            return allCheckpoints;
        // A copy, so that the bonus entries do not end up in the normal list. Normal 100 and 200
        // with bonus 200 and 300 give 100, 200 and 300, with the bonus checkpoint at 200.
        allCheckpoints = new(checkpoints);
        foreach (var (points, checkpoint) in bonusCheckpoints)
            allCheckpoints[points] = checkpoint;
        return allCheckpoints;
    }

    /// <summary>
    /// Keeps the caller's list itself, not a copy. Changes made to it afterwards would not reach a
    /// merged list that is already built.
    /// </summary>
    public void SetCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints)
    {
        this.checkpoints = checkpoints;
        allCheckpoints = null;
    }

    public void SetBonusCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints)
    {
        bonusCheckpoints = checkpoints;
        allCheckpoints = null;
    }

    public override void Invalidate()
    {
        // The lists are emptied in place and stay non-null, so GetAllCheckpoints returns an empty
        // list afterwards and records no error.
        checkpoints?.Clear();
        bonusCheckpoints?.Clear();
        allCheckpoints = null;
    }
}
