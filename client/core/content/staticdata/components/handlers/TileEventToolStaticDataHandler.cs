/*
 * Passes the component's list of tools unchanged to the tile event tool config model, in one call
 * per component.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Tiles;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class TileEventToolStaticDataHandler(ITileEventToolConfigManipulator model)
    : StaticDataHandler<TileEventToolsComponentVO>
{
    protected override void Handle(TileEventToolsComponentVO component) => model.SetToolConfigs(component.tools);
}
