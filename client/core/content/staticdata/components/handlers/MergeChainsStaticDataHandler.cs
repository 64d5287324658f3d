/*
 * Hands only the record's chains list to SetConfigs, as it is, without a copy or a check for null.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Merge;

namespace Tessary.Client.Core.Content.StaticData.Components.Handlers;

public sealed class MergeChainsStaticDataHandler(IChainsConfigManipulator model) : StaticDataHandler<MergeChainsComponentVO>
{
    protected override void Handle(MergeChainsComponentVO component) => model.SetConfigs(component.chains);
}
