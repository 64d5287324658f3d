/*
 * Hands the record's own checkpoints list to the tournament model, without copying it, converting
 * it or checking it for null.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class CheckpointRewardsStaticDataHandler(ITournamentCheckpointsManipulator model)
    : StaticDataHandler<CheckpointRewardsComponentVO>
{
    protected override void Handle(CheckpointRewardsComponentVO component) => model.SetCheckpointVos(component.checkpoints);
}
