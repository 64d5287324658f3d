/*
 * Forwards the rows loaded under RESOURCE_CONFIGS to the configuration model, which stores them by
 * resource type and then signals the update.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources;

public sealed class ResourceConfigurationStaticDataController(IResourceConfigurationModelSetters model)
    : StaticDataController<GoodConfigurationVO>(StaticDataConfiguration.RESOURCE_CONFIGS)
{
    protected override void SetConfigModelInternal(List<GoodConfigurationVO> rows) => model.UpdateResourceConfigurations(rows);
}
