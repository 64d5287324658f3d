/*
 * Builds a ChestConfig from each row, adds them all, and then adds the iterable ones again through
 * a method of their own. A null list leads to both calls with empty lists.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class ChestsStaticDataHandler(IChestsDataManipulator model) : StaticDataHandler<ChestsComponentVO>
{
    protected override void Handle(ChestsComponentVO component)
    {
        var chests = component.chests?.ConvertAll(row => new ChestConfig(row)) ?? [];
        model.AddChestConfigs(chests);
        model.AddIterableChestConfigs(chests.FindAll(chest => chest.IsIterable));
    }
}
