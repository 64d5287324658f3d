/*
 * Finds a type's configuration, null if there is none, or lists all.
 */
namespace Tessary.Client.Game.Resources;

public interface IResourceConfigurationModel
{
    IResourceConfiguration? GetResourceConfiguration(ResourceType type);

    List<IResourceConfiguration> GetAllResourceConfigurations();
}
