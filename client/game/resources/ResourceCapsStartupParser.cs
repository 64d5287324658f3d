/*
 * Passes the storage caps from the start-up data to the resources model, together with all
 * resource configurations. The After attribute places it behind ResourcesStartupParser.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Game.Resources;

[After(typeof(ResourcesStartupParser))]
public sealed class ResourceCapsStartupParser(IResourcesModelSetters resources, IResourceConfigurationModel configurations)
    : IStartupParser
{
    public void Parse(StartupVO startup) =>
        resources.UpdateResourceCaps(startup.resources_cap, configurations.GetAllResourceConfigurations());
}
