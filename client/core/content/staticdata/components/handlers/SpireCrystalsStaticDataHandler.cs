/*
 * Adds the component's crystals to the spire model under the component's map id, from the
 * post-startup hook instead of Handle.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class SpireCrystalsStaticDataHandler(ISpireManipulator model)
    : PostStartupStaticDataHandler<SpireCrystalRewardsComponentVO>
{
    protected override void HandlePostStartup(SpireCrystalRewardsComponentVO component) =>
        model.AddSpireCrystal(component.mapId, component.crystals);
}
