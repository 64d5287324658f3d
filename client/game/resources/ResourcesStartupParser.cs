/*
 * Copies the resource sets and current amounts from the startup data into the model, then hands
 * the ordered resource types to ResourceCollectionBuilder.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Resources;

[After(typeof(FeaturesStartupParser))]
public sealed class ResourcesStartupParser(IResourcesModelSetters resources, IResourceModel resourceModel) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        resources.SetResourceSets(startup.resourceSets);
        resources.UpdateCurrentResources(startup.resources);
        // The order is read only after both setters have run.
        ResourceCollectionBuilder.SetResourceTypeOrder(resourceModel.GetOrderedResourceTypes());
    }
}
