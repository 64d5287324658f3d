/*
 * Read side of the resource configurations, by type or as a list; a lookup may give null.
 */
namespace Tessary.Client.Game.Model.Resources;

public interface IResourceConfigurationModel
{
    IResourceConfiguration? GetResourceConfiguration(ResourceType type);

    List<IResourceConfiguration> GetAllResourceConfigurations();
}
