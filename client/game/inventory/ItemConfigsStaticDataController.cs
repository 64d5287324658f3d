using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Inventory;

/// <summary>
/// Loads the table of instant items. The table of effects must be loaded before, because items refer to effects.
/// </summary>
public sealed class ItemConfigsStaticDataController(IItemConfigModelSetter model, ItemConfigFactory factory)
    : StaticDataController<ItemVO>(StaticDataConfiguration.ITEM_CONFIGS)
{
    protected override void SetConfigModelInternal(List<ItemVO> rows) =>
        model.SetConfigs([.. rows.Select(factory.ConvertInstantItem).OfType<IItemConfig>()]);

    protected override void PatchManifestDiffInternal(List<ItemVO> voList, List<ItemVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.id);
}
