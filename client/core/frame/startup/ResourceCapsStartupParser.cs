using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Frame.Startup;

[After(typeof(CoreModelsStartupParser))]
public sealed class ResourceCapsStartupParser(IResourcesModelSetters resources, IResourceConfigurationModel configurations)
    : IStartupParser
{
    public void Parse(StartupVO startup) =>
        resources.UpdateResourceCaps(startup.resources_cap, configurations.GetAllResourceConfigurations());
}
