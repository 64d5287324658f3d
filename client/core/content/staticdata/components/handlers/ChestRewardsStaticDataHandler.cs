using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class ChestRewardsStaticDataHandler(IChestsRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : StaticDataHandler<ChestRewardsComponentVO>
{
    protected override void Handle(ChestRewardsComponentVO component)
    {
        foreach (var row in component.rewards ?? [])
            model.AddChestRewardConfig(new ChestRewardConfig(converter, row));
    }
}
