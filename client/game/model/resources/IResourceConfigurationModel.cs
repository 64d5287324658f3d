namespace Tessary.Client.Game.Model.Resources;

public interface IResourceConfigurationModel
{
    List<IResourceConfiguration> GetAllResourceConfigurations();
}
