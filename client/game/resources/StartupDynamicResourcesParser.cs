/*
 * Runs after RelicsStartupParser and passes the resource and relic providers to ResourceType,
 * which sets up its dynamic resources from them; the startup data itself isn't read here.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Resources;

[After(typeof(RelicsStartupParser))]
public sealed class StartupDynamicResourcesParser(IResourceModelDataProvider resources, IRelicsModelDataProvider relics)
    : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        ErrorTracking.Log("Will setup dynamic resources from startup");
        ResourceType.SetupDynamicResources(resources, relics);
    }
}
