/*
 * Adds the whole record to the model through AddConfig on arrival, without unpacking its contents
 * or waiting for start-up.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Merge;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class MergeablesStaticDataHandler(IMergeablesConfigDataManipulator model)
    : StaticDataHandler<MergeablesComponentVO>
{
    protected override void Handle(MergeablesComponentVO component) => model.AddConfig(component);
}
