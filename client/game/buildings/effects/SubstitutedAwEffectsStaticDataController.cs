/*
 * Passes the static data rows about substituted effects to the model, turning each feature id into
 * a flag.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Effects;

public sealed class SubstitutedAwEffectsStaticDataController(ISubstitutedAwEffectsSetter model)
    : StaticDataController<NewAwEffectVO>(StaticDataConfiguration.SUBSTITUTED_AW_EFFECTS)
{
    protected override void SetConfigModelInternal(List<NewAwEffectVO> rows)
    {
        // Row order matters, because the model keeps the first flag for an id and ignores later
        // ones.
        foreach (var row in rows)
            model.AddSubstitutedAncientWonderEffect(
                row.oldEffectId, row.newEffectId, FeatureFlag.GetFeatureFlagForString(row.featureId));
    }

    protected override void PatchManifestDiffInternal(List<NewAwEffectVO> voList, List<NewAwEffectVO> diff) =>
        AddAllFromDiff(voList, diff);
}
