/*
 * Adds the component's spire levels to the spire model in a single call, handing over the list
 * unchanged.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class SpireLevelsStaticDataHandler(ISpireManipulator model) : StaticDataHandler<SpireLevelsComponentVO>
{
    protected override void Handle(SpireLevelsComponentVO component) => model.AddMapLevels(component.levels);
}
