/*
 * Takes normal and bonus checkpoints as two separate lists, each sorted by an integer key.
 */
namespace Tessary.Client.Game.SeasonPass.Tournaments.Checkpoints;

public interface ITournamentCheckpointsModelSetter
{
    void SetCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);

    void SetBonusCheckpoints(SortedList<int, ITournamentCheckpoint> checkpoints);
}
