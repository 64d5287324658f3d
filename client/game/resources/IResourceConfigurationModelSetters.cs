using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources;

public interface IResourceConfigurationModelSetters
{
    /// <summary>Adds and replaces; of two records of one kind the later counts.</summary>
    void UpdateResourceConfigurations(List<GoodConfigurationVO> records);

    /// <summary>Does nothing for a kind without configuration.</summary>
    void UpdateResourceName(ResourceType type, string name);
}
