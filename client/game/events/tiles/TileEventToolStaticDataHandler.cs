/*
 * Passes the tool configs from the static data straight to the model, without checking or
 * converting them.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events.Tiles;

public sealed class TileEventToolStaticDataHandler(ITileEventToolConfigManipulator model)
    : StaticDataHandler<TileEventToolsComponentVO>
{
    protected override void Handle(TileEventToolsComponentVO component) => model.SetToolConfigs(component.tools);
}
