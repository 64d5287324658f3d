/*
 * Wires up the provisions feature. Static data fills ProvisionResourcesModel with resource types,
 * and the select command reaches the same model type through ProvisionResourcesController. Readers
 * get the getter interface or the data provider, while the two controllers depend only on the
 * setter.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources.Provisions;

public sealed class ProvidedRequirementsStaticDataController(IProvisionResourcesModelSetter model)
    : StaticDataController<ProvidedRequirementVO>(StaticDataConfiguration.PROVIDED_REQUIREMENTS)
{
    /// <summary>
    /// The conversion from id to resource type is deferred until the model enumerates the sequence.
    /// </summary>
    protected override void SetConfigModelInternal(List<ProvidedRequirementVO> rows) =>
        model.SetProvisionResources(rows.Select(row => ResourceType.GetResourceTypeForString(row.resourceId)));

    /// <summary>
    /// Diff rows are matched by resourceId.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<ProvidedRequirementVO> voList, List<ProvidedRequirementVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.resourceId);
}

public sealed class ProvisionResourcesController(IProvisionResourcesModelSetter model) : QuorController
{
    public void OnSelectHUDResource(ResourceType type) => model.SetHUDResource(type);
}

public sealed class ProvisionResourceConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<HUDProvisionResourceSelectedSignal>().FiredBy<ProvisionResourcesModel>();

    /// <summary>
    /// The command's ResourceType becomes the argument of OnSelectHUDResource.
    /// </summary>
    protected override void BindCommands() =>
        Command<SelectHUDProvisionResourceCommand>().To((ProvisionResourcesController c) => c.OnSelectHUDResource);

    protected override void BindModels()
    {
        // One model is registered under both interfaces, so what the controllers write is meant
        // for those who read through the getter.
        Model<ProvisionResourcesModel>().As<IProvisionResourcesModelGetter>().As<IProvisionResourcesModelSetter>()
            .FilledBy<ProvidedRequirementsStaticDataController>();
        Model<ProvisionResourcesDataProvider>().As<IProvisionResourcesDataProvider>();
    }
}
