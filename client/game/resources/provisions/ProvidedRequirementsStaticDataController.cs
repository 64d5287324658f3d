/*
 * Loads the provision rows from static data and hands their resource types to the model.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources.Provisions;

public sealed class ProvidedRequirementsStaticDataController(IProvisionResourcesModelSetter model)
    : StaticDataController<ProvidedRequirementVO>(StaticDataConfiguration.PROVIDED_REQUIREMENTS)
{
    /// <summary>
    /// Select is lazy, so the ids are converted when the model enumerates the sequence.
    /// </summary>
    protected override void SetConfigModelInternal(List<ProvidedRequirementVO> rows) =>
        model.SetProvisionResources(rows.Select(row => ResourceType.GetResourceTypeForString(row.resourceId)));

    /// <summary>
    /// The resourceId is the key for matching rows of a diff.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<ProvidedRequirementVO> voList, List<ProvidedRequirementVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.resourceId);
}
