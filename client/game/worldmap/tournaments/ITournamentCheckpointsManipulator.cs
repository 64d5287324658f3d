using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentCheckpointsManipulator
{
    /// <summary>They become checkpoints as soon as a tournament runs.</summary>
    void SetCheckpointVos(List<CheckpointVO>? checkpoints);
}
