/*
 * Takes the tournament's checkpoints as API records rather than as ITournamentCheckpoint objects.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public interface ITournamentCheckpointsManipulator
{
    void SetCheckpointVos(List<CheckpointVO> checkpoints);
}
