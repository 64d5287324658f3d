/*
 * Answers questions about the checkpoints from the lists in ITournamentCheckpointsModel, and keeps
 * no state of its own. Lookups by score run over the merged list of normal and bonus checkpoints
 * and rely on its ascending order by points. A list that is null in the model comes out as an
 * empty one. The lookups record an error when they find nothing to search, but still return null
 * instead of throwing.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The checkpoints of the tournament, sorted by points. All lists are empty while no tournament is running.</summary>
public interface ITournamentCheckpointsDataProvider
{
    ITournamentCheckpoint? GetLastCheckpoint();

    /// <summary>Returns the last checkpoint that a fellowship with this score has reached.</summary>
    ITournamentCheckpoint? GetReachedCheckpoint(int totalScore);

    ITournamentCheckpoint? GetNextCheckpoint(int totalScore);

    IReadOnlyList<ITournamentCheckpoint> GetCheckpoints();

    IReadOnlyList<ITournamentCheckpoint> GetBonusCheckpoints();

    /// <summary>Returns both the normal and the bonus checkpoints.</summary>
    IReadOnlyList<ITournamentCheckpoint> GetAllCheckpoints();

    /// <summary>Returns the number of points between the previous checkpoint and the given checkpoint.</summary>
    int GetPointsDelta(ITournamentCheckpoint checkpoint);
}

public sealed class TournamentCheckpointsDataProvider(ITournamentCheckpointsModel model) : ITournamentCheckpointsDataProvider
{
    public ITournamentCheckpoint? GetLastCheckpoint()
    {
        var all = GetAllCheckpoints();
        if (all is [.., var last])
            return last;
        ErrorTracking.RecordException("CheckingLastNoCheckpoints", "No checkpoints are present when checking aginst them.");
        return null;
    }

    /// <summary>
    /// With checkpoints at 100, 250 and 400, a score of 250 gives the one at 250, because the
    /// comparison includes equality; 99 gives null.
    /// </summary>
    public ITournamentCheckpoint? GetReachedCheckpoint(int totalScore)
    {
        var all = GetAllCheckpoints();
        if (all.Count == 0)
            ErrorTracking.RecordException(
                "CheckingReachedNoCheckpoints", "No checkpoints are present when checking against them.");
        // A score of 0 reaches nothing, even if a checkpoint had 0 points.
        return totalScore == 0 ? null : all.LastOrDefault(each => each.Points <= totalScore);
    }

    /// <summary>
    /// Strictly greater, so it never returns the checkpoint just reached: with 100, 250 and 400, a
    /// score of 250 gives 400, and 400 gives null.
    /// </summary>
    public ITournamentCheckpoint? GetNextCheckpoint(int totalScore)
    {
        var all = GetAllCheckpoints();
        if (all.Count == 0)
            ErrorTracking.RecordException("CheckingNextNoCheckpoints", "No checkpoints are present when checking against them.");
        return all.FirstOrDefault(each => each.Points > totalScore);
    }

    public IReadOnlyList<ITournamentCheckpoint> GetCheckpoints() => ListOf(model.GetNormalCheckpoints());

    public IReadOnlyList<ITournamentCheckpoint> GetBonusCheckpoints() => ListOf(model.GetBonusCheckpoints());

    public IReadOnlyList<ITournamentCheckpoint> GetAllCheckpoints() => ListOf(model.GetAllCheckpoints());

    /// <summary>
    /// With checkpoints at 100 and 250, the second gives 150. The first has none before it and
    /// gives its full 100.
    /// </summary>
    public int GetPointsDelta(ITournamentCheckpoint checkpoint) =>
        checkpoint.Points - (GetPreviousCheckpoint(checkpoint)?.Points ?? 0);

    /// <summary>
    /// The result is a read-only wrapper and not a copy, so it follows later changes to the model's
    /// list, such as clearing.
    /// </summary>
    private static IReadOnlyList<ITournamentCheckpoint> ListOf(SortedList<int, ITournamentCheckpoint>? checkpoints) =>
        (IReadOnlyList<ITournamentCheckpoint>?)checkpoints?.Values.AsReadOnly() ?? [];

    private ITournamentCheckpoint? GetPreviousCheckpoint(ITournamentCheckpoint checkpoint)
    {
        var all = model.GetAllCheckpoints();
        // Looks up by points, not by object, so an equal key is enough. Both a missing list and a
        // missing key give -1, which is recorded; the caller then gets null and counts from 0.
        var index = all?.IndexOfKey(checkpoint.Points) ?? -1;
        if (index < 0)
            ErrorTracking.RecordException(
                "CheckpointNotFoundException", $"Could not found checkpoint with totalPoints of {checkpoint.Points}");
        return index > 0 ? all!.Values[index - 1] : null;
    }
}
