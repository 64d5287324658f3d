/*
 * Takes the normal and the bonus checkpoints separately, each as a list keyed by points.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentCheckpointsModelSetter
{
    void SetCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);

    void SetBonusCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);
}
