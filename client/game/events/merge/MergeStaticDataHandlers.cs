/*
 * Passes merge game components from the static data on to the config models, one handler per
 * component type. The handlers keep no state and check nothing, so rules about repeated or missing
 * data belong in the models.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData.Components;

namespace Tessary.Client.Game.Events.Merge;

public sealed class MergeablesStaticDataHandler(IMergeablesConfigDataManipulator model)
    : StaticDataHandler<MergeablesComponentVO>
{
    protected override void Handle(MergeablesComponentVO component) => model.AddConfig(component);
}

public sealed class MergeCellOrderStaticDataHandler(ICellOrderConfigManipulator model)
    : StaticDataHandler<MergeCellOrderComponentVO>
{
    protected override void Handle(MergeCellOrderComponentVO component) => model.SetConfig(component);
}

public sealed class MergeChainsStaticDataHandler(IChainsConfigManipulator model) : StaticDataHandler<MergeChainsComponentVO>
{
    /// <summary>
    /// Only the list of chains goes to the model, not the whole component.
    /// </summary>
    protected override void Handle(MergeChainsComponentVO component) => model.SetConfigs(component.chains);
}
