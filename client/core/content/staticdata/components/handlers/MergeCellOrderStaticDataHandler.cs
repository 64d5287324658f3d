/*
 * Passes the whole record to SetConfig on arrival, with no conversion and no wait for the city's
 * start-up data.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Merge;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class MergeCellOrderStaticDataHandler(ICellOrderConfigManipulator model)
    : StaticDataHandler<MergeCellOrderComponentVO>
{
    protected override void Handle(MergeCellOrderComponentVO component) => model.SetConfig(component);
}
