using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City.Expansions;

public interface IExpansionModelSetters
{
    /// <summary>Kinds that the list lacks keep their offer.</summary>
    void SetExpansionConfigs(List<CityEntityExpansionVO>? expansions);
}
