using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class CheckpointRewardsStaticDataHandler(ITournamentCheckpointsManipulator model)
    : StaticDataHandler<CheckpointRewardsComponentVO>
{
    protected override void Handle(CheckpointRewardsComponentVO component) => model.SetCheckpointVos(component.checkpoints);
}
