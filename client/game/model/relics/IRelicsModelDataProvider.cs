using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Relics;

public interface IRelicsModelDataProvider
{
    List<Relic> GetBoostProductionRelics();

    /// <param name="type">A relic or a good.</param>
    ResourceCategory GetBoostType(ResourceType type);

    /// <inheritdoc cref="GetBoostType"/>
    bool IsBoostingProduction(ResourceType type);
}
