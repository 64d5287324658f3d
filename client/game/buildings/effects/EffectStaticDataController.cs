/*
 * Passes the effect config rows from static data to the config model, and merges manifest diffs
 * into the row list.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Effects;

public sealed class EffectStaticDataController(IEffectConfigModelSetters model)
    : StaticDataController<EffectConfigVO>(StaticDataConfiguration.EFFECT_CONFIGS)
{
    protected override void SetConfigModelInternal(List<EffectConfigVO> rows) => model.SetEffectConfigs(rows);

    /// <summary>
    /// Rows are matched by effect id, so the id must identify one row within the list.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<EffectConfigVO> voList, List<EffectConfigVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => $"{row.effectId}");
}
