/*
 * Builds a ChestRewardConfig from each reward row and adds it to the model, after the gate of the
 * base class has let the component through.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

/// <summary>Waits for the player, whose chapter decides what some rewards are.</summary>
public sealed class ChestRewardsStaticDataHandler(IChestsRewardsModelSetter model, IDefaultRewardVOConverter converter)
    : PostStartupStaticDataHandler<ChestRewardsComponentVO>
{
    protected override void HandlePostStartup(ChestRewardsComponentVO component)
    {
        // A null list adds nothing, and the converter goes into each config.
        foreach (var row in component.rewards ?? [])
            model.AddChestRewardConfig(new ChestRewardConfig(converter, row));
    }
}
