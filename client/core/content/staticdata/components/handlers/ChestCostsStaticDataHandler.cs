/*
 * Wraps each cost row in a ChestCostConfig and adds it to the model by a separate call; a null
 * list adds nothing.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class ChestCostsStaticDataHandler(IChestsCostModelSetter model) : StaticDataHandler<ChestCostsComponentVO>
{
    protected override void Handle(ChestCostsComponentVO component)
    {
        foreach (var row in component.chestCosts ?? [])
            model.AddChestCostConfig(new ChestCostConfig(row));
    }
}
